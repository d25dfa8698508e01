import { type ReactNode, useEffect, useRef } from "react";
import { Animated, StyleSheet } from "react-native";
import { useGlide } from "../motion";
import { outOfReach } from "../screen/out-of-reach";

const SLIDING = 256;

interface Props {
  edge: "top" | "bottom";
  isShown: boolean;
  children: ReactNode;
}

/** A bar over a picture or a film, which slides out of sight. */
export function Bar({ edge, isShown, children }: Props) {
  const shown = useGlide(Number(isShown), SLIDING);
  const hidden = edge === "top" ? -100 : 100;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] });
  return (
    <Animated.View
      style={[styles.bar, { [edge]: 0, opacity: shown, transform: [{ translateY }] }]}
      {...outOfReach(!isShown)}
      // A touch beside its contents is meant for what lies under it.
      pointerEvents={isShown ? "box-none" : "none"}
    >
      {children}
    </Animated.View>
  );
}

/** Calls `onTap` once it is clear that no second tap follows. */
export function useSingleTap(onTap: () => void, within: number) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);
  return () => {
    clearTimeout(waiting.current);
    if (waiting.current !== undefined) {
      waiting.current = undefined;
      return;
    }
    waiting.current = setTimeout(() => {
      waiting.current = undefined;
      onTap();
    }, within);
  };
}

const styles = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, backgroundColor: "rgba(0, 0, 0, 0.6)" },
});
