import { type ReactElement, type Ref, useEffect, useState } from "react";
import { FlatList, type FlatListProps, StyleSheet, View, type ViewToken } from "react-native";
import { Common } from "@/common";
import { NothingCame } from "../answer/nothing-came";
import type { Pages } from "../answer/use-answer";
import { useLatest } from "../latest";
import { Text } from "../text";
import { PullToRefresh } from "./pull-to-refresh";

interface Props<Entry> extends Pick<FlatListProps<Entry>, "renderItem" | "extraData" | "onScroll"> {
  ref?: Ref<FlatList<Entry>>;
  pages: Pages<Entry>;
  /** Drawn in place of entries that are on their way. */
  skeleton: ReactElement;
  /** What an empty list says. */
  empty: string;
  /** About so many entries fill a screen. */
  inSight?: number;
}

/** Draws a list of `usePages`. It loads the next page while it is read, and starts anew when it is pulled down. */
export function PagedList<Entry extends { id: number | string }>(props: Props<Entry>) {
  const { pages, skeleton } = props;
  if (pages.isLoading || Common.forceSkeletons)
    return (
      <View style={styles.entries}>
        {skeleton}
        {skeleton}
        {skeleton}
      </View>
    );
  if (pages.alert && !pages.data) return <NothingCame text={pages.alert} onRetry={pages.refetch} />;
  return <Entries {...props} />;
}

function Entries<Entry extends { id: number | string }>(props: Props<Entry>) {
  const { pages, skeleton, empty, inSight = 5, ...list } = props;
  const { data = [], alert, hasNextPage, isFetchNextPageError, fetchNextPage, refetch } = pages;
  /** How many entries there were when the end came near. The next page waits for a refresh that is under way. */
  const [countAtEnd, setCountAtEnd] = useState(0);
  const isEndNear = countAtEnd === data.length;
  const isMoreWanted = isEndNear && hasNextPage && !pages.isFetching && !isFetchNextPageError;
  useEffect(() => {
    if (isMoreWanted) fetchNextPage();
  }, [isMoreWanted, fetchNextPage]);
  // A list that is too short to scroll doesn't report that its end is reached.
  const count = useLatest(data.length);
  const [seeLastEntry] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    if (viewableItems.at(-1)?.index === count.current - 1) setCountAtEnd(count.current);
  });
  const nothing = (
    <Text aria-live="polite" colour="light" style={styles.empty}>
      {empty}
    </Text>
  );
  return (
    <FlatList
      {...list}
      scrollEventThrottle={16}
      style={styles.list}
      data={data}
      keyExtractor={keyOf}
      contentContainerStyle={styles.entries}
      maintainVisibleContentPosition={keepPlace}
      onEndReached={() => setCountAtEnd(data.length)}
      onEndReachedThreshold={1}
      onViewableItemsChanged={seeLastEntry}
      onScrollToIndexFailed={ignore}
      initialNumToRender={inSight}
      maxToRenderPerBatch={inSight}
      windowSize={7}
      // Three screens are drawn ahead, so new entries can wait for each other: each draw goes through the whole list.
      updateCellsBatchingPeriod={100}
      refreshControl={<PullToRefresh answer={{ refetch: pages.renew }} isLoading={pages.isRefetching} />}
      ListHeaderComponent={
        alert && pages.isRefetchError ? <NothingCame text={alert} onRetry={refetch} /> : null
      }
      // An earlier answer without entries may be out of date: while it is asked for anew, the skeleton shows.
      ListEmptyComponent={
        hasNextPage || pages.isRefetchError ? null : pages.isRefetching ? skeleton : nothing
      }
      ListFooterComponent={
        alert && isFetchNextPageError ? (
          <NothingCame text={alert} onRetry={fetchNextPage} />
        ) : hasNextPage && isEndNear ? (
          // Only near the end: even out of sight, its moving light would keep the phone busy.
          skeleton
        ) : null
      }
    />
  );
}

const keyOf = ({ id }: { id: number | string }) => String(id);
/** New entries come in above what is being read. At the top of the list they show at once. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };
/** An entry so far away that its place isn't known yet can't be scrolled to. */
const ignore = () => {};

const styles = StyleSheet.create({
  list: { flex: 1 },
  entries: { paddingTop: 10, paddingBottom: 80 },
  empty: { marginTop: 60, fontSize: 18, textAlign: "center" },
});
