import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { httpRequest } from "@/services/http";
import { byKey, from, list, type Reader } from "@/services/replies";
import { idsToAsk, useStoredIds } from "@/services/stored-ids";
import type { Id } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { type ContentPost, contentPost, holdsOn } from "./post";

export const FRESH = 5 * 60_000;
/** For a list that comes as a single page. */
const ALL = Number.POSITIVE_INFINITY;

/** The newest posts of all categories at once, by category. */
export function useNewest(categories: readonly Id[]) {
  const lang = useLang().lang.title;
  return useAnswer({
    queryKey: ["newest", categories, lang],
    staleTime: FRESH,
    ask: (options) => api.contents.getNewestPosts({ ids: categories, quality: 2, lang }, options),
    read: from({ newest: byKey(list(contentPost)) }, ({ newest }) => newest),
    alerts: ["ARTICLES_NETWORK_FAILED_ERROR", "ARTICLES_NETWORK_UKNNOWN_ERROR"],
  });
}

const ofArticles = ["ARTICLES_LISTS_NETWORK_FAILED_ERROR", "ARTICLES_LISTS_NETWORK_UKNOWN_ERROR"] as const;
const ofAnnouncements = ["ALERTS_NETWORK_FAILED_ERROR", "ALERTS_NETWORK_UKNNOWN_ERROR"] as const;

export function useCategory(categoryId: Id, first?: { entries: ContentPost[]; since: number }) {
  const lang = useLang().lang.title;
  return usePages({
    queryKey: ["posts of category", String(categoryId), lang],
    staleTime: FRESH,
    first,
    ask: (page, options) =>
      api.contents.getPostsForCategory({ categoryId, page, basic: true, lang }, options),
    read: from({ posts: { contents: list(contentPost) } }, ({ posts }) => posts.contents),
    alerts: [...ofArticles],
  });
}

export function useAnnouncements() {
  const lang = useLang().lang.title;
  return usePages({
    queryKey: ["announcements", lang],
    goodOnReturn: FRESH,
    shortPage: ALL,
    ask: (_, options) => api.contents.getAlerts({ lang }, options),
    read: from({ alerts: list(contentPost) }, ({ alerts }) => alerts),
    // Some may have ended since they came.
    keep: (post: ContentPost) => holdsOn(post),
    alerts: [...ofAnnouncements],
  });
}

/** The posts with a star. One that loses its star disappears at once. */
export function useStarred<Post extends ContentPost>(
  starred: "FAVORITES" | "FAVORITES_ALERTS" | "FAVORITES_EVENTS",
  read: Reader<Post[] | undefined>,
  [failed, nothing]: readonly [AlertKey, AlertKey],
) {
  const lang = useLang().lang.title;
  const ids = useStoredIds(starred);
  return usePages({
    queryKey: ["starred", starred, lang],
    shortPage: ALL,
    ask: async (_, options) =>
      api.contents.getPosts(
        // The short form of an event has no time.
        { ids: await idsToAsk(starred), basic: starred !== "FAVORITES_EVENTS", lang },
        options,
      ),
    read,
    keep: (post) =>
      (!ids || ids.includes(String(post.id))) && (starred !== "FAVORITES_ALERTS" || holdsOn(post)),
    alerts: [failed, nothing],
  });
}

const postsIn = from({ posts: list(contentPost) }, ({ posts }) => posts);

export const useStarredArticles = () => useStarred("FAVORITES", postsIn, ofArticles);
export const useStarredAnnouncements = () => useStarred("FAVORITES_ALERTS", postsIn, ofAnnouncements);

interface Wanted {
  id: Id;
  /** It isn't on show yet: a failure asks nothing. */
  isAhead: boolean;
  /** The address of a post that isn't among the city's news. */
  address?: string;
}

export function usePost({ id, isAhead, address }: Wanted) {
  const lang = useLang().lang.title;
  return useAnswer({
    queryKey: ["post", address ?? String(id)],
    staleTime: FRESH,
    ask: ({ once, ...rest }) => {
      const options = { ...rest, once: once || isAhead };
      return address
        ? httpRequest({ url: address, ...options })
        : api.contents.getPosts({ ids: id, lang }, options);
    },
    read: from({ posts: list(contentPost) }, ({ posts }) => posts[0]),
    alerts: ["ARTICLE_NETWORK_FAILED_ERROR", "ARTICLE_NETWORK_UKNNOWN_ERROR"],
  });
}
