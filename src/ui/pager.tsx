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
  const scrollTo = (page: number) => list.current?.scrollTo({ x: page * pageWidth, animated: true });
  useImperativeHandle(ref, () => ({ scrollTo }));
  const scrollEnd = useScrollEnd((offset) => {
    const page = Math.round(offset / pageWidth);
    if (Math.abs(offset - page * pageWidth) <= 2) onPage(page);
    else if (inset) scrollTo(page);
  });
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      pagingEnabled={!inset}
      snapToInterval={pageWidth}
      decelerationRate={inset ? "fast" : 1}
      removeClippedSubviews={false}
      contentContainerStyle={{ paddingHorizontal: inset }}
      {...scrollEnd}
    >
      {children}
    </ScrollView>
  );
}
