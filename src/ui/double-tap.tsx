import { useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { Changes } from "./changes";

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
 * For whoever changes what lies under the finger, such as a list that closes up after one of its crosses was pressed: the
 * second tap of a double tap then falls on nothing. The root does so for screens and messages.
 */
export function catchDoubleTap() {
  if (Date.now() - lastPress > PRESS_ACTS_WITHIN) return;
  clearTimeout(end);
  end = setTimeout(() => raise(false), DOUBLE_TAP);
  raise(true);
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
