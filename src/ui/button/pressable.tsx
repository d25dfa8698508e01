import { type ComponentPropsWithRef, useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable as RNPressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { DOUBLE_TAP, useLastTap } from "./double-tap";

interface Props extends Omit<ComponentPropsWithRef<typeof RNPressable>, "style"> {
  style?: StyleProp<ViewStyle>;
}

/** What changes when a press opens something, switches it on, or begins it. */
const told = ["aria-label", "aria-expanded", "aria-pressed", "aria-selected", "aria-busy"] as const;

/**
 * Whatever can be pressed that isn't an `AppButton`. It fades under the finger. What opens or goes on at a touch isn't shut
 * or taken back by the second tap of a double one.
 */
export function Pressable({ style, onPress, ...props }: Props) {
  const last = useRef({ at: Number.NEGATIVE_INFINITY, state: "" });
  const tapped = useLastTap();
  const state = told.map((name) => (props as Record<string, unknown>)[name]).join();
  const press = (event: GestureResponderEvent) => {
    const { at, state: before } = last.current;
    if (state !== before && Date.now() - at < DOUBLE_TAP) return;
    last.current = { at: Date.now(), state };
    tapped();
    onPress?.(event);
  };
  return (
    <RNPressable
      style={({ pressed }) => [style, pressed && styles.pressed]}
      onPress={onPress && press}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
