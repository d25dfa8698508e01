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
  /** Clear room before the first and after the last page, where pages are narrower than the pager. */
  inset?: number;
  /** The page that shows first. */
  firstPage?: number;
  /** Holds no more than the page on show and those beside it. The others begin anew when their turn comes. */
  onlyNear?: boolean;
  /** A finger leaves the pages where they are. */
  locked?: boolean;
  /** The page on which the pager has come to rest; at times also the one that it was on. */
  onPage: (page: number) => void;
  /** The page to which a swipe leads, from its first moment on. */
  onSwipe?: (page: number) => void;
  /** One for each page, with a key of its own where pages can come and go. */
  children: ReactNode;
}

/**
 * Pages side by side, of which a swipe brings the next. The one on show stays when their width changes, or others come
 * in before it.
 */
export function Pager({ ref, pageWidth, inset = 0, firstPage = 0, ...props }: Props) {
  const { onlyNear, locked, onPage, onSwipe, children } = props;
  const list = useRef<ScrollView>(null);
  /** Where it rests or is going to. */
  const shown = useRef(firstPage);
  /** Where the pager moves by itself: until it is there, the pages on the way don't count. */
  const target = useRef<number>(undefined);
  /** A phone lays its pages out only after it was told where to jump, and then has to be told again. */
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
    if (place >= 0 && place !== shown.current) jumpTo(place);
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
      // Pictures in a page have their own swipes; a single one leaves them to the pages.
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
