import { useId, useLayoutEffect, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { noticesClicks } from "@/platform/focus";
import { Changes } from "../changes";

/** The longest time between the two taps of a double tap, in milliseconds. */
export const DOUBLE_TAP = 400;
/** For how long a press may still be the reason why the screen changes: a button acts a second later. */
const PRESS_ACTS_WITHIN = 1500;

// Not in a React context: messages and maps, which aren't components, also call `catchDoubleTap`.
const changes = new Changes();
let lastPress = Number.NEGATIVE_INFINITY;
let isUp = false;
let end: ReturnType<typeof setTimeout> | undefined;

function raise(up: boolean) {
  isUp = up;
  changes.announce();
}

/**
 * Catches the second tap of a double tap, which would hit what has just come under the finger. Buttons, pages, screens and
 * messages call it themselves. Call it for a row that moves under the finger, or for a marker on a map.
 */
export function catchDoubleTap() {
  if (Date.now() - lastPress > PRESS_ACTS_WITHIN) return;
  clearTimeout(end);
  end = setTimeout(() => raise(false), DOUBLE_TAP);
  raise(true);
}

/** The button that was pressed last, and until when that may be the reason why it goes. */
let latest = { button: "", until: 0 };

/**
 * For a button: if its press has removed it or changed its text, the second tap of a double tap is caught. The press calls
 * the returned function: with true when it begins something that takes time, and without it when that has ended.
 */
export function useLastTap(text?: string) {
  const button = useId();
  // Before anything can be touched in its place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with another text it is another button
  useLayoutEffect(
    () => () => {
      // Once another button was pressed, that one is the reason: an arrow that removes a month's days may be pressed again.
      if (latest.button === button && Date.now() < latest.until) catchDoubleTap();
    },
    [text],
  );
  return (isActing = false) => {
    latest = { button, until: isActing ? Number.POSITIVE_INFINITY : Date.now() + PRESS_ACTS_WITHIN };
  };
}

const drops = new Changes();

/** Call it when a question comes up: what was tapped just before it isn't done any more, whatever the answer. */
export const dropWaitingTaps = () => drops.announce();
/** For a button that acts some time after its tap. */
export const onDropWaitingTaps = drops.subscribe;

/** For the outermost view: notes when something is pressed, and lets the press pass. */
export const noticesPresses = {
  ...noticesClicks,
  onStartShouldSetResponderCapture() {
    lastPress = Date.now();
    return false;
  },
};

/** Lies over the whole app for a moment after `catchDoubleTap`. Only fingers meet it, not keyboards or screen readers. */
export function DoubleTapCover() {
  const isThere = useSyncExternalStore(changes.subscribe, () => isUp);
  return isThere && <View aria-hidden style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10_001 } });
