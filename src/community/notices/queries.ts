import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { from, list, number } from "@/services/replies";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { useTranslations } from "@/ui/answer/use-translations";
import { categories, findCategory, type Notice, notice, treeOf } from "./notice";

const GOOD_FOR = 10 * 60_000;

export function useCategories() {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["notices", "categories"],
    staleTime: GOOD_FOR,
    ask: (options) => api.eto.getCategories(lang.title, options),
    read: from({ eto_categories: { status: number, categories } }, ({ eto_categories: sent }) =>
      sent.status === 0 ? treeOf(sent.categories) : undefined,
    ),
    alerts: ["ETO_CATEGORIES_NETWORK_FAILED_ERROR", "ETO_CATEGORIES_NETWORK_UKNOWN_ERROR"],
  });
}

/** The category in the current language. It changes with the language, also while one of its pages is open. */
export const useCategory = (id: string) => findCategory(useCategories().data ?? [], id);

export function useNotices(categoryId: string) {
  const { lang } = useLang();
  return usePages({
    queryKey: ["notices", "list", categoryId],
    staleTime: GOOD_FOR,
    shortPage: 2,
    ask: (page, options) => api.contents.getPostsForCategory({ categoryId, page, lang: lang.title }, options),
    read: from({ posts: { contents: list(notice) } }, ({ posts }) => posts.contents),
    alerts: ["ETO_POSTS_NETWORK_FAILED_ERROR", "ETO_POSTS_NETWORK_UKNOWN_ERROR"],
  });
}

interface Wanted {
  id: number;
  /** The notice from a list, which is complete. */
  known?: Notice;
  isPaused?: boolean;
}

export function useNotice({ id, known, isPaused }: Wanted) {
  const { lang } = useLang();
  return useAnswer({
    queryKey: ["notice", id],
    staleTime: GOOD_FOR,
    known,
    isPaused,
    ask: (options) => api.contents.getPosts({ ids: [id], lang: lang.title }, options),
    read: from({ posts: list(notice) }, ({ posts }) => posts[0]),
    alerts: ["ETO_POST_NETWORK_FAILED_ERROR", "ETO_POST_NETWORK_UKNOWN_ERROR"],
  });
}

/** Translates texts of a notice that the city writes in Polish only. */
export const useNoticeTexts = ({ attachments, changes_history }: Notice) =>
  useTranslations([
    ...attachments.map(({ title }) => title),
    ...(changes_history?.changes ?? []).map(({ action }) => action),
  ]);
