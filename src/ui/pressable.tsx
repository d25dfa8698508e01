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

/**
 * Whatever can be pressed that isn't an `AppButton`. It fades under the finger. What opens at a touch isn't shut again by
 * the second tap of a double one.
 */
export function Pressable({ style, onPress, ...props }: Props) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const tapped = useLastTap();
  const opens = props["aria-expanded"] !== undefined;
  const press = (event: GestureResponderEvent) => {
    if (opens && Date.now() - lastPress.current < DOUBLE_TAP) return;
    lastPress.current = Date.now();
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
