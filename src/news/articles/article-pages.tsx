import { useState } from "react";
import { Common } from "@/common";
import type { RouteParameters } from "@/services/routes";
import { useScreen } from "@/ui/screen/use-screen";
import { ArticleView } from "./article-view";
import { PictureHeader, ShareButton, StarButton } from "./picture-header";
import { type ContentPost, withNeighbours } from "./post";
import { type PagerItem, PostPage, PostPages } from "./post-pages";
import { usePost } from "./queries";

/** A post with its neighbours on both sides. The newer ones are to the left. */
export function ArticlePages({ opening }: { opening: RouteParameters<"Article"> }) {
  const { mode, category_id, prevNextList, prevNextListIds = [], forced_loader_url } = opening;
  const first = String(opening.id);
  const [ids, setIds] = useState<readonly string[]>(() => {
    const given = prevNextListIds.map(String);
    return prevNextList && given.includes(first) ? given : [first];
  });
  const onSeen = (post: ContentPost) => {
    const event = mode === "alert" ? "Alert Open" : "Article Open";
    Common.logEvent(event, { id: post.id, type: mode ?? "article", name: post.title });
    if (!prevNextList) setIds((known) => withNeighbours(known, post, category_id));
  };
  return (
    <PostPages
      ids={ids}
      first={first}
      draw={(item) => <ArticlePage item={item} mode={mode} address={forced_loader_url} onSeen={onSeen} />}
    />
  );
}

interface PageProps {
  item: PagerItem;
  mode?: "alert";
  address?: string;
  onSeen: (post: ContentPost) => void;
}

function ArticlePage({ item, mode, address, onSeen }: PageProps) {
  const { leave } = useScreen();
  const answer = usePost({ id: item.id, address, isAhead: !item.isOnShow });
  return (
    <PostPage item={item} answer={answer} onSeen={onSeen}>
      {(post) => (
        <ArticleView
          post={post}
          isOnShow={item.isOnShow}
          header={
            <PictureHeader image={post.image} onClose={leave}>
              <StarButton list={mode === "alert" ? "FAVORITES_ALERTS" : "FAVORITES"} id={post.id} />
              <ShareButton post={post} />
            </PictureHeader>
          }
        />
      )}
    </PostPage>
  );
}
