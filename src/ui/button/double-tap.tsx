import { useCallback, useLayoutEffect, useRef, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { Changes } from "../changes";

/** Between the two taps of a double one. */
export const DOUBLE_TAP = 400;
/** How long after a press it may still be what changes the screen: a button acts a second later. */
const PRESS_ACTS_WITHIN = 1500;

const changes = new Changes();
let lastPress = Number.NEGATIVE_INFINITY;
let isUp = false;
let end: ReturnType<typeof setTimeout> | undefined;

function raise(up: boolean) {
  isUp = up;
  changes.announce();
}

/**
 * The second tap of a double tap falls on nothing. Buttons and pages do so by themselves; what is left is a row that moves
 * under the finger, or a marker on a map.
 */
export function catchDoubleTap() {
  if (Date.now() - lastPress > PRESS_ACTS_WITHIN) return;
  clearTimeout(end);
  end = setTimeout(() => raise(false), DOUBLE_TAP);
  raise(true);
}

/**
 * For a button: when its press has taken it away, or it says something else now, the second tap was meant for what it was.
 * Gives what a press calls: with true when it begins something that takes its time, and once more at the end of that.
 */
export function useLastTap(text?: string) {
  const countsUntil = useRef(Number.NEGATIVE_INFINITY);
  // Before anybody can touch what has come in its place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with another text it is another button
  useLayoutEffect(
    () => () => {
      if (Date.now() < countsUntil.current) catchDoubleTap();
    },
    [text],
  );
  return useCallback((isActing = false) => {
    countsUntil.current = isActing ? Number.POSITIVE_INFINITY : Date.now() + PRESS_ACTS_WITHIN;
  }, []);
}

/** For a view that all others are in: tells of presses, and lets them pass. */
export const noticesPresses = {
  onStartShouldSetResponderCapture() {
    lastPress = Date.now();
    return false;
  },
};

/** Lies over the whole app for a moment. Only a finger meets it. */
export function DoubleTapCover() {
  const isThere = useSyncExternalStore(changes.subscribe, () => isUp);
  return isThere && <View aria-hidden style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10_001 } });
