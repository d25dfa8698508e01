import { DateTime } from "luxon";
import { type ComponentProps, memo, useCallback } from "react";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { PagedList } from "@/ui/list/paged-list";
import { CardTitle, PictureCard, PictureCardSkeleton } from "@/ui/list/picture-card";
import { useScreen } from "@/ui/screen/use-screen";
import { DateBox } from "./date-box";
import type { ContentPost } from "./post";
import { useCategory, useStarredArticles } from "./queries";

type Scrolled = Pick<ComponentProps<typeof PagedList>, "onScroll">;

interface Props extends Scrolled {
  categoryId: Id;
  /** The newest posts, if they have been loaded already. */
  first?: { entries: ContentPost[]; since: number };
  /** The text of an empty list, in place of "no articles". */
  empty?: string;
}

/** The news of one category, the newest first. */
export function ArticlesList({ categoryId, first, empty, onScroll }: Props) {
  const { t } = useLang("articles");
  const { navigation } = useScreen();
  const open = useCallback(
    (id: Id) => navigation?.navigate("Article", { id, category_id: categoryId }),
    [navigation, categoryId],
  );
  return (
    <PagedList
      pages={useCategory(categoryId, first)}
      renderItem={({ item }) => <ArticleCard post={item} onOpen={open} />}
      skeleton={<PictureCardSkeleton />}
      empty={empty ?? t.text("no_articles")}
      onScroll={onScroll}
    />
  );
}

export function StarredArticles() {
  const { t } = useLang("articles");
  const { navigation } = useScreen();
  const pages = useStarredArticles();
  const { data } = pages;
  const open = useCallback(
    (id: Id) =>
      navigation?.navigate("Article", {
        id,
        prevNextList: true,
        prevNextListIds: data?.map((post) => post.id),
      }),
    [navigation, data],
  );
  return (
    <PagedList
      pages={pages}
      renderItem={({ item }) => <ArticleCard post={item} onOpen={open} />}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("no_fav_articles")}
    />
  );
}

/** The day by the phone's own clock. */
const dayOf = ({ publication_date_ts: seconds }: ContentPost) =>
  Number(seconds) ? `${DateTime.fromSeconds(Number(seconds)).toISODate()}` : undefined;

interface CardProps {
  post: ContentPost;
  onOpen: (id: Id) => void;
}

/** A `memo`, so that a new page doesn't draw all earlier cards anew. */
const ArticleCard = memo(function ArticleCard({ post, onOpen }: CardProps) {
  const { tf } = useLang();
  const title = tf(post, "title") ?? "";
  return (
    <PictureCard image={post.image} onPress={() => onOpen(post.id)} corner={<DateBox day={dayOf(post)} />}>
      <CardTitle lines={3}>{title}</CardTitle>
    </PictureCard>
  );
});
