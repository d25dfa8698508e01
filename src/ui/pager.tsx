import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView } from "react-native";
import { useScrollEnd } from "@/platform/scroll-end";

export interface PagerHandle {
  /** Pages count from 0. */
  scrollTo(page: number): void;
}

interface Props {
  ref?: Ref<PagerHandle>;
  pageWidth: number;
  /** Clear room before the first and after the last page, where pages are narrower than the pager. */
  inset?: number;
  /** The page on which the pager has come to rest. */
  onPage: (page: number) => void;
  children: ReactNode;
}

/** Pages side by side, of which a swipe brings the next. */
export function Pager({ ref, pageWidth, inset = 0, onPage, children }: Props) {
  const list = useRef<ScrollView>(null);
  /** Where the pager moves by itself: until it is there, the pages on the way don't count. */
  const target = useRef<number>(undefined);
  const scrollTo = (page: number) => {
    target.current = page;
    list.current?.scrollTo({ x: page * pageWidth, animated: true });
  };
  useImperativeHandle(ref, () => ({ scrollTo }));
  const scrollEnd = useScrollEnd((offset) => {
    const page = Math.round(offset / pageWidth);
    if (target.current !== undefined && target.current !== page) return;
    if (Math.abs(offset - page * pageWidth) > 2) return inset ? scrollTo(page) : undefined;
    target.current = undefined;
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
      removeClippedSubviews={false}
      contentContainerStyle={{ paddingHorizontal: inset }}
      onTouchStart={() => {
        target.current = undefined;
      }}
      {...scrollEnd}
    >
      {children}
    </ScrollView>
  );
}
