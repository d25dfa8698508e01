import { type ReactNode, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useHold } from "./hold";

export const COLUMN = 62;

interface Props {
  /** What of it stands at the left edge whenever there is a newer forecast. */
  start?: number;
  /** Is another one with each forecast. */
  forecast?: unknown;
  children: ReactNode;
}

/** A row of the day's hours. It is swiped by itself: with a finger on it, the pages around it stay. */
export function Strip({ start = 0, forecast, children }: Props) {
  const hold = useHold();
  const row = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const setHeld = (held: boolean) => () => {
    isHeld.current = held;
    hold("strip", held);
  };
  // Its page may close it under the finger.
  useEffect(() => () => hold("strip", false), [hold]);
  const goToStart = () => {
    if (!isHeld.current) row.current?.scrollTo({ x: start, animated: false });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what is new moves the row, not each drawing
  useEffect(goToStart, [forecast]);
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={goToStart}
      onTouchStart={setHeld(true)}
      onTouchEnd={setHeld(false)}
      onTouchCancel={setHeld(false)}
      // The phone takes the touch away from the app as soon as the row moves.
      onScrollBeginDrag={setHeld(true)}
      onScrollEndDrag={setHeld(false)}
    >
      {children}
    </ScrollView>
  );
}

/** What is said of one of them. Screen readers take it as a whole, and hear `label` where the words don't say all. */
export const Column = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View accessible role={label ? "img" : undefined} aria-label={label} style={styles.column}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: COLUMN,
    alignItems: "center",
    gap: 8,
    paddingVertical: 4,
    borderRightWidth: 0.5,
    borderColor: "#808080",
  },
});
