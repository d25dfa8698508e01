import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { RouteParameters } from "@/services/routes";
import { setStored } from "@/services/stored-ids";
import { NothingCame } from "@/ui/nothing-came";
import { outOfReach } from "@/ui/out-of-reach";
import { Pager } from "@/ui/pager";
import { CloseButton } from "@/ui/round-button";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { ArticleSkeleton } from "./article-skeleton";
import { ArticleView } from "./article-view";
import { PictureHeader, ShareButton, StarButton } from "./picture-header";
import { type ContentPost, withNeighbours } from "./post";
import { usePost } from "./queries";

/** A post, and its neighbours to either side: the newer ones to the left. */
export function ArticlePages({ opening }: { opening: RouteParameters<"Article"> }) {
  const { mode, category_id, prevNextList, prevNextListIds = [], forced_loader_url } = opening;
  const first = String(opening.id);
  const [ids, setIds] = useState<readonly string[]>(() => {
    const given = prevNextListIds.map(String);
    return prevNextList && given.includes(first) ? given : [first];
  });
  const [shown, setShown] = useState(first);
  const onPost = (post: ContentPost) => {
    const { id, title } = post;
    setStored("READ", id, true);
    Common.logEvent(mode === "alert" ? "Alert Open" : "Article Open", {
      id,
      type: mode ?? "article",
      name: title,
    });
    if (!prevNextList) setIds((known) => withNeighbours(known, post, category_id));
  };
  return (
    <Pager
      pageWidth={Common.scaleWidth}
      firstPage={ids.indexOf(first)}
      onlyNear
      onPage={(page) => setShown(ids[page] ?? first)}
    >
      {ids.map((id) => (
        <ArticlePage
          key={id}
          id={id}
          mode={mode}
          address={forced_loader_url}
          isOnShow={id === shown}
          isFirst={id === first}
          onPost={onPost}
        />
      ))}
    </Pager>
  );
}

interface PageProps {
  id: string;
  mode?: "alert";
  address?: string;
  isOnShow: boolean;
  isFirst: boolean;
  /** The person sees the post: once for each time that they come to it. */
  onPost: (post: ContentPost) => void;
}

function ArticlePage({ id, mode, address, isOnShow, isFirst, onPost }: PageProps) {
  const { leave } = useScreen();
  const { data: post, alert, refetch } = usePost({ id, address, isAhead: !isOnShow });
  const tellPost = useEffectEvent(() => post && onPost(post));
  const seen = isOnShow ? post?.id : undefined;
  useEffect(() => {
    if (seen !== undefined) tellPost();
  }, [seen]);
  if (!post)
    return (
      <View style={sharedStyles.container}>
        {alert ? (
          <View style={styles.missing}>
            <NothingCame text={alert} onRetry={refetch} leadsOut={isFirst} />
          </View>
        ) : (
          <ArticleSkeleton />
        )}
        <CloseButton onPress={leave} />
      </View>
    );
  return (
    <View style={sharedStyles.container} {...outOfReach(!isOnShow)}>
      <ArticleView
        post={post}
        isOnShow={isOnShow}
        header={
          <PictureHeader image={post.image} onClose={leave}>
            <StarButton list={mode === "alert" ? "FAVORITES_ALERTS" : "FAVORITES"} id={post.id} />
            <ShareButton post={post} />
          </PictureHeader>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ missing: { flex: 1, justifyContent: "center" } });
