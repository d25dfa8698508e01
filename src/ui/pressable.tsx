import type { ComponentPropsWithRef } from "react";
import { Pressable as RNPressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface Props extends Omit<ComponentPropsWithRef<typeof RNPressable>, "style"> {
  style?: StyleProp<ViewStyle>;
}

/** Whatever can be pressed that isn't an `AppButton`. It fades under the finger. */
export function Pressable({ style, ...props }: Props) {
  return <RNPressable style={({ pressed }) => [style, pressed && styles.pressed]} {...props} />;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
