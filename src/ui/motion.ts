import { useEffect, useRef, useState, useSyncExternalStore } from "react";
import { AccessibilityInfo, Animated, type EasingFunction, Platform } from "react-native";
import { Changes } from "./changes";

/** Whether the phone is set to reduce motion: moving things make some people dizzy. */
let isStill = false;
const changes = new Changes();
const setStill = (asked: boolean) => {
  isStill = asked;
  changes.announce();
};
AccessibilityInfo.isReduceMotionEnabled().then(setStill);
AccessibilityInfo.addEventListener("reduceMotionChanged", setStill);

export const useStillness = () => useSyncExternalStore(changes.subscribe, () => isStill);

/** On a phone, native code moves things, however busy the app is. */
export const useNativeDriver = Platform.OS !== "web";

interface Glide {
  duration: number;
  delay?: number;
  easing?: EasingFunction;
}

/** Moves a value to another one in so many milliseconds, or at once if the phone is set to reduce motion. */
export const glide = (value: Animated.Value, toValue: number, { duration, ...timing }: Glide) =>
  Animated.timing(value, {
    ...timing,
    toValue,
    duration: isStill ? 0 : duration,
    useNativeDriver,
    // Otherwise lists would stop drawing rows while something moves.
    isInteraction: false,
  });

/** A value that glides to each new `target`. */
export function useGlide(target: number, duration: number, easing?: EasingFunction) {
  const [value] = useState(() => new Animated.Value(target));
  const reached = useRef(target);
  useEffect(() => {
    if (reached.current === target) return;
    reached.current = target;
    glide(value, target, { duration, easing }).start();
  }, [value, target, duration, easing]);
  return value;
}
