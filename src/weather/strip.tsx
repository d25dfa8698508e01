import { type ReactNode, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useHold } from "./hold";

export const COLUMN = 62;

interface Props {
  /** The offset that moves to the left edge with each new forecast. */
  start?: number;
  /** A value that is different for each forecast. */
  forecast?: unknown;
  children: ReactNode;
}

/** A row of the day's hours. While a finger is on it, only the row moves, and the pages around it stay. */
export function Strip({ start = 0, forecast, children }: Props) {
  const hold = useHold();
  const row = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const setHeld = (held: boolean) => () => {
    isHeld.current = held;
    hold("strip", held);
  };
  // The page may remove it while a finger is on it.
  useEffect(() => () => hold("strip", false), [hold]);
  const goToStart = () => {
    if (!isHeld.current) row.current?.scrollTo({ x: start, animated: false });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new forecast moves the row
  useEffect(goToStart, [forecast]);
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.columns}
      onContentSizeChange={goToStart}
      onTouchStart={setHeld(true)}
      onTouchEnd={setHeld(false)}
      onTouchCancel={setHeld(false)}
      // Android takes the touch away from the app as soon as the row moves.
      onScrollBeginDrag={setHeld(true)}
      onScrollEndDrag={setHeld(false)}
    >
      {children}
    </ScrollView>
  );
}

/** The values of one hour. Screen readers read them as one, or read `label` if the values alone aren't clear. */
export const Column = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View accessible role={label ? "img" : undefined} aria-label={label} style={styles.column}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The first time of day begins where all other text does.
  columns: { paddingHorizontal: 9 },
  column: {
    width: COLUMN,
    alignItems: "center",
    gap: 8,
    paddingVertical: 4,
    borderRightWidth: 0.5,
    borderColor: "#808080",
  },
});
