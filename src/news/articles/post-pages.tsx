import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { setStored } from "@/services/stored-ids";
import type { Id } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { CloseButton } from "@/ui/button/round-button";
import { Pager } from "@/ui/pager";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { ArticleSkeleton } from "./article-skeleton";
import type { ContentPost } from "./post";

/** The post of one page in the pager. */
export interface PagerItem {
  id: string;
  isOnShow: boolean;
}

interface PagesProps {
  ids: readonly string[];
  first: string;
  /** Drawn after the last page while more will come. */
  next?: ReactNode;
  onPage?: (page: number) => void;
  draw: (item: PagerItem) => ReactNode;
}

/** Posts side by side. Only the one on show and its neighbours are drawn. */
export function PostPages({ ids, first, next, onPage, draw }: PagesProps) {
  /** The id of the post on show, or its position as long as it has none. */
  const [shown, setShown] = useState<string | number>(first);
  return (
    <Pager
      pageWidth={Common.scaleWidth}
      firstPage={ids.indexOf(first)}
      onlyNear
      onPage={(page) => {
        setShown(ids[page] ?? page);
        onPage?.(page);
      }}
    >
      {ids.map((id, position) => (
        <View key={id} style={sharedStyles.container}>
          {draw({ id, isOnShow: shown === id || shown === position })}
        </View>
      ))}
      {next && (
        <View
          key={`after ${ids.length}`}
          style={sharedStyles.container}
          {...outOfReach(shown !== ids.length)}
        >
          {next}
        </View>
      )}
    </Pager>
  );
}

/** More are loaded when this many pages are left. */
const AHEAD = 4;

interface ListProps extends Pick<PagesProps, "first" | "draw"> {
  list: {
    data?: readonly { id: Id }[];
    alert: string | undefined;
    hasNextPage: boolean;
    isFetchingNextPage: boolean;
    isFetchNextPageError: boolean;
    fetchNextPage: () => unknown;
  };
}

/** The page that was opened, and those beside it in its list, which loads on while they are swiped. */
export function PagesOfList({ list, first, draw }: ListProps) {
  const { data = [], alert, hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = list;
  const ids = data.map(({ id }) => String(id));
  const loadOn = (page: number) => {
    if (page + AHEAD >= ids.length && hasNextPage && !isFetchingNextPage) fetchNextPage();
  };
  return (
    <PostPages
      ids={ids.includes(first) ? ids : [first, ...ids]}
      first={first}
      next={
        hasNextPage && <Missing alert={isFetchNextPageError ? alert : undefined} onRetry={fetchNextPage} />
      }
      onPage={loadOn}
      draw={draw}
    />
  );
}

interface PageProps<Post> {
  item: PagerItem;
  answer: { data: Post | undefined; alert: string | undefined; refetch: () => void };
  /** Called when the user sees the post, once each time that they come to it. */
  onSeen: (post: Post) => void;
  children: (post: Post) => ReactNode;
}

/** One page: the post, a skeleton while it loads, or the reason why it is missing. */
export function PostPage<Post extends ContentPost>({ item, answer, onSeen, children }: PageProps<Post>) {
  const { isOnShow } = item;
  const { data: post, alert, refetch } = answer;
  const see = useEffectEvent(() => {
    if (!post) return;
    setStored("READ", post.id, true);
    onSeen(post);
  });
  const seen = isOnShow ? post?.id : undefined;
  useEffect(() => {
    if (seen !== undefined) see();
  }, [seen]);
  return (
    <View style={sharedStyles.container} {...outOfReach(!isOnShow)}>
      {post ? children(post) : <Missing alert={alert} onRetry={refetch} />}
    </View>
  );
}

interface MissingProps {
  /** Why it is missing. Without it, the post is still on its way. */
  alert: string | undefined;
  onRetry: () => void;
}

function Missing({ alert, ...rest }: MissingProps) {
  const { leave } = useScreen();
  return (
    <>
      {alert ? (
        <View style={styles.missing}>
          <NothingCame text={alert} {...rest} />
        </View>
      ) : (
        <ArticleSkeleton />
      )}
      <CloseButton onPress={leave} />
    </>
  );
}

const styles = StyleSheet.create({ missing: { flex: 1, justifyContent: "center" } });
