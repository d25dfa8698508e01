import { useCallback, useLayoutEffect, useRef, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { noticesClicks } from "@/platform/focus";
import { Changes } from "../changes";

/** The longest time between the two taps of a double tap, in milliseconds. */
export const DOUBLE_TAP = 400;
/** For how long a press may still be the reason why the screen changes: a button acts a second later. */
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
 * Catches the second tap of a double tap, which would hit what has just come under the finger. Buttons, pages, screens and
 * messages call it themselves. Call it for a row that moves under the finger, or for a marker on a map.
 */
export function catchDoubleTap() {
  if (Date.now() - lastPress > PRESS_ACTS_WITHIN) return;
  clearTimeout(end);
  end = setTimeout(() => raise(false), DOUBLE_TAP);
  raise(true);
}

/** Belongs to the button that was pressed last. */
let latest: unknown;

/**
 * For a button: if its press has removed it or changed its text, the second tap of a double tap is caught. The press calls
 * the returned function: with true when it begins something that takes time, and without it when that has ended.
 */
export function useLastTap(text?: string) {
  const countsUntil = useRef(Number.NEGATIVE_INFINITY);
  // Before anything can be touched in its place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with another text it is another button
  useLayoutEffect(
    () => () => {
      // Once another button was pressed, that one is the reason: an arrow that removes a month's days may be pressed again.
      if (latest === countsUntil && Date.now() < countsUntil.current) catchDoubleTap();
    },
    [text],
  );
  return useCallback((isActing = false) => {
    latest = countsUntil;
    countsUntil.current = isActing ? Number.POSITIVE_INFINITY : Date.now() + PRESS_ACTS_WITHIN;
  }, []);
}

const questions = new Changes();

/** Call it when a question comes up: what was tapped just before it isn't done any more, whatever the answer. */
export const dropWaitingTaps = () => questions.announce();

/**
 * For a button that acts some time after its tap: calls `drop` instead of `act` if a question comes up meanwhile. Gives the
 * function that ends the wait.
 */
export function actAfter(milliseconds: number, act: () => void, drop: () => void) {
  const timer = setTimeout(() => {
    stop();
    act();
  }, milliseconds);
  const stop = questions.subscribe(() => {
    end();
    drop();
  });
  const end = () => {
    clearTimeout(timer);
    stop();
  };
  return end;
}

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
