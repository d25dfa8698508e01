import { useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { PullToRefreshProps } from "./types";

const FAR_ENOUGH = 80;

/** A page has no such gesture of its own: here a finger or the mouse pulls the list down. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { refreshing, onRefresh, color, backgroundColor, offset = 0, style, children } = props;
  /** Where the finger came down, while the list is at its top. */
  const from = useRef<number>(undefined);
  const [distance, setDistance] = useState(0);

  const begin = (y: number, target: EventTarget) => {
    from.current = scrollerOf(target as HTMLElement)?.scrollTop === 0 ? y : undefined;
  };
  const move = (y: number) => {
    if (from.current !== undefined) setDistance(Math.max(0, Math.min(y - from.current, 1.5 * FAR_ENOUGH)));
  };
  const end = () => {
    if (distance >= FAR_ENOUGH && !refreshing) onRefresh();
    from.current = undefined;
    setDistance(0);
  };

  const shown = refreshing ? FAR_ENOUGH / 2 : distance / 2;
  const gestures = {
    onMouseDown: (event: React.MouseEvent) => begin(event.clientY, event.target),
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
          style={[styles.disc, { top: offset + shown - 20, backgroundColor }]}
          role="progressbar"
          aria-busy={refreshing}
        >
          <ActivityIndicator color={color} />
        </View>
      )}
    </View>
  );
}

/** The list around the touched element that scrolls up and down. */
function scrollerOf(element: HTMLElement | null): HTMLElement | undefined {
  for (let one = element; one; one = one.parentElement)
    if (/auto|scroll/.test(getComputedStyle(one).overflowY) && one.scrollHeight > one.clientHeight)
      return one;
}

const styles = StyleSheet.create({
  // The list inside it scrolls, with the same style.
  frame: { overflowX: "hidden", overflowY: "hidden" } as object,
  disc: {
    position: "absolute",
    alignSelf: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.3)",
  },
});
