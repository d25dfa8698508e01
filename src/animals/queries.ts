import { contentPost } from "@/news";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { counted, from, list } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { animal, groups, type Wanted } from "./animal";
import { type PostCategory, shelterPost } from "./post";

const FRESH = 5 * 60_000;
const PAGE = 10;

export const useAnimals = ({ group, filter = {} }: Wanted) =>
  usePages({
    queryKey: ["animals", group, filter],
    staleTime: FRESH,
    shortPage: PAGE - 1,
    ask: (page, options) =>
      api.animals.getPets({ limit: PAGE, offset: PAGE * page, ...groups[group], ...filter }, options),
    read: from({ data: list(counted(animal)) }, ({ data }) => data),
    alerts: ["ANIMALS_NETWORK_FAILED_ERROR", "ANIMALS_NETWORK_UNKNOWN_ERROR"],
  });

export const useShelterPosts = (category: PostCategory) =>
  usePages({
    queryKey: ["posts of the shelter", category],
    staleTime: FRESH,
    ask: (page, options) => api.animals.getPetsPaged({ limit: PAGE, offset: PAGE * page, category }, options),
    read: from({ posts: list(shelterPost) }, ({ posts }) => posts),
    alerts: ["ARTICLES_LISTS_NETWORK_FAILED_ERROR", "ARTICLES_LISTS_NETWORK_UKNOWN_ERROR"],
  });

/** An article with a fixed place in the section. */
export function useFixedArticle(id: Id) {
  const lang = useLang().lang.title;
  return useAnswer({
    queryKey: ["article of the shelter", id, lang],
    staleTime: FRESH,
    ask: (options) => api.contents.getPosts({ ids: id, lang }, options),
    read: from({ posts: list(contentPost) }, ({ posts }) => posts[0]),
    alerts: ["ARTICLE_NETWORK_FAILED_ERROR", "ARTICLE_NETWORK_UKNNOWN_ERROR"],
  });
}
