import { ArticlesList } from "@/news";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { from, number } from "@/services/replies";
import { Awaited } from "@/ui/answer/awaited";
import { useAnswer } from "@/ui/answer/use-answer";

const useNewsCategory = () =>
  useAnswer({
    queryKey: ["category of waste news"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.contents.getCategoryBySlug("waste_articles", options),
    read: from({ category: { id: number } }, ({ category }) => category.id),
    alerts: ["ARTICLES_LISTS_NETWORK_FAILED_ERROR", "ARTICLES_LISTS_NETWORK_UKNOWN_ERROR"],
  });

/** The city's news about waste. */
export function WastesNews() {
  const { t } = useLang("wastes");
  return (
    <Awaited answer={useNewsCategory()}>
      {(categoryId) => <ArticlesList categoryId={categoryId} empty={t.text("news.empty")} />}
    </Awaited>
  );
}
