import {
  Children,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { ScrollView, View } from "react-native";
import { useScrollEnd } from "@/platform/scroll-end";

/** Pages count from 0. */
export interface PagerHandle {
  scrollTo(page: number): void;
  /** Shows the page at once, without a way there. */
  jumpTo(page: number): void;
}

interface Props {
  ref?: Ref<PagerHandle>;
  pageWidth: number;
  /** Empty space before the first page and after the last, if pages are narrower than the pager. */
  inset?: number;
  /** The page that shows first. */
  firstPage?: number;
  /** Holds only the page on show and those beside it. The others begin anew when they come near. */
  onlyNear?: boolean;
  /** Ignores swipes. */
  locked?: boolean;
  /** Called with the page on which the pager has come to rest, at times also if that is the same one. */
  onPage: (page: number) => void;
  /** Called at the beginning of a swipe with the page to which it leads. */
  onSwipe?: (page: number) => void;
  /** One child for each page, with a `key` where pages can come and go. */
  children: ReactNode;
}

/**
 * Pages side by side, which are swiped. The one on show stays in sight when their width changes, or when others come in
 * before it.
 */
export function Pager({ ref, pageWidth, inset = 0, firstPage = 0, ...props }: Props) {
  const { onlyNear, locked, onPage, onSwipe, children } = props;
  const list = useRef<ScrollView>(null);
  /** The page where it rests, or to which it is moving. */
  const shown = useRef(firstPage);
  /** The page to which the pager moves by itself. Until it is there, the pages on the way don't count. */
  const target = useRef<number>(undefined);
  /** Android lays out the pages only after it was told where to jump, and has to be told again then. */
  const hasJumped = useRef(false);
  const [nearest, setNearest] = useState(firstPage);

  const pages = useMemo(() => Children.toArray(children) as ReactElement[], [children]);
  const pagesBefore = useRef(pages);

  const move = (page: number, animated: boolean) => list.current?.scrollTo({ x: page * pageWidth, animated });
  const scrollTo = (page: number) => {
    shown.current = page;
    target.current = page;
    move(page, true);
  };
  const jumpTo = (page: number) => {
    shown.current = page;
    target.current = undefined;
    hasJumped.current = true;
    setNearest(page);
    move(page, false);
  };
  useImperativeHandle(ref, () => ({ scrollTo, jumpTo }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another width moves the pages
  useLayoutEffect(() => jumpTo(shown.current), [pageWidth]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other pages move the one on show
  useLayoutEffect(() => {
    const key = pagesBefore.current[shown.current]?.key;
    pagesBefore.current = pages;
    const place = pages.findIndex((page) => page.key === key);
    if (place === shown.current || key === undefined || pages.length === 0) return;
    jumpTo(place >= 0 ? place : Math.min(shown.current, pages.length - 1));
    // The page on show has gone, and another one has come in its place.
    if (place < 0) onPage(shown.current);
  }, [pages]);

  const tellWay = (place: number) => {
    const isOnWay = target.current === undefined && Math.abs(place - shown.current) > 0.01;
    if (isOnWay) onSwipe?.(place > shown.current ? Math.ceil(place) : Math.floor(place));
  };
  const { onScroll, onMomentumScrollEnd } = useScrollEnd((offset) => {
    const page = Math.round(offset / pageWidth);
    if (target.current !== undefined && target.current !== page) return;
    if (Math.abs(offset - page * pageWidth) > 2) return inset ? scrollTo(page) : undefined;
    target.current = undefined;
    shown.current = page;
    onPage(page);
  });
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      pagingEnabled={!inset}
      snapToInterval={inset ? pageWidth : undefined}
      decelerationRate="fast"
      scrollEnabled={!locked}
      removeClippedSubviews={false}
      // A pager inside a page takes the swipes on it, unless it has only one page.
      nestedScrollEnabled={pages.length > 1}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: inset }}
      onTouchStart={() => {
        target.current = undefined;
      }}
      scrollEventThrottle={16}
      onScroll={(event) => {
        const place = event.nativeEvent.contentOffset.x / pageWidth;
        setNearest(Math.round(place));
        tellWay(place);
        onScroll?.(event);
      }}
      onMomentumScrollEnd={onMomentumScrollEnd}
      onContentSizeChange={() => {
        if (hasJumped.current) move(shown.current, false);
        hasJumped.current = false;
      }}
    >
      {pages.map((page, place) => (
        <View key={page.key} style={{ width: pageWidth, height: "100%" }}>
          {(!onlyNear || Math.abs(place - nearest) <= 1) && page}
        </View>
      ))}
    </ScrollView>
  );
}
