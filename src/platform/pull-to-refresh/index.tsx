import { useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { PullToRefreshProps } from "./types";

const FAR_ENOUGH = 80;

/** A browser has no such gesture: here a finger or the mouse pulls the list down. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { refreshing, onRefresh, color, backgroundColor, style, children } = props;
  /** Where a pull has begun and where it is now; undefined unless the list was at its top. */
  const pull = useRef<{ from: number; to: number }>(undefined);
  const [distance, setDistance] = useState(0);

  const begin = (y: number, target: EventTarget) => {
    // A list too short to scroll is always at its top.
    const { scrollTop = 0 } = scrollerOf(target as HTMLElement) ?? {};
    pull.current = scrollTop === 0 ? { from: y, to: y } : undefined;
  };
  const move = (y: number) => {
    if (!pull.current) return;
    pull.current.to = y;
    setDistance(Math.max(0, Math.min(y - pull.current.from, 1.5 * FAR_ENOUGH)));
  };
  const end = () => {
    const { from = 0, to = 0 } = pull.current ?? {};
    if (to - from >= FAR_ENOUGH) {
      ignoreNextClick();
      if (!refreshing) onRefresh();
    }
    pull.current = undefined;
    setDistance(0);
  };

  const shown = refreshing ? FAR_ENOUGH / 2 : distance / 2;
  const gestures = {
    onMouseDown: (event: React.MouseEvent) => {
      // Otherwise the browser drags the picture, or the text that an earlier pull has selected.
      if (event.target instanceof HTMLImageElement) event.preventDefault();
      getSelection()?.removeAllRanges();
      begin(event.clientY, event.target);
    },
    onMouseMove: (event: React.MouseEvent) => move(event.clientY),
    onMouseUp: end,
    onMouseLeave: end,
    onTouchStart: (event: React.TouchEvent) => begin(event.touches[0]?.clientY ?? 0, event.target),
    onTouchMove: (event: React.TouchEvent) => move(event.touches[0]?.clientY ?? 0),
    onTouchEnd: end,
    onTouchCancel: end,
  };
  return (
    <View style={[style, styles.frame as object]} {...(gestures as object)}>
      {children}
      {shown > 0 && (
        <View
          style={[styles.disc, { top: shown - 20, backgroundColor }]}
          role="progressbar"
          aria-busy={refreshing}
        >
          <ActivityIndicator color={color} />
        </View>
      )}
    </View>
  );
}

/** The end of a pull isn't a tap on what lies there. */
function ignoreNextClick() {
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener("click", ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener("click", ignore, { capture: true }), 50);
}

/** The list around the touched element that scrolls up and down. */
function scrollerOf(element: HTMLElement | null): HTMLElement | undefined {
  for (let one = element; one; one = one.parentElement)
    if (/auto|scroll/.test(getComputedStyle(one).overflowY) && one.scrollHeight > one.clientHeight)
      return one;
}

const styles = StyleSheet.create({
  // The list inside has the same style, and scrolls.
  frame: { overflowX: "hidden", overflowY: "hidden" } as object,
  disc: {
    position: "absolute",
    alignSelf: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.3)",
  },
});
