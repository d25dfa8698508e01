import { type ReactNode, useEffect, useState } from "react";
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface Props {
  /** Only its top margin counts. */
  style?: StyleProp<ViewStyle>;
  /** Points between the content and the keyboard. */
  customOffset?: number;
  children?: ReactNode;
}

/** Leaves some air between a form and the keyboard. The root already ends where the keyboard begins. */
export function KeyboardSpacer({ style, customOffset, children }: Props) {
  const [offset] = useState(customOffset || 25);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener("keyboardDidShow", () => setOpen(true)),
      Keyboard.addListener("keyboardDidHide", () => setOpen(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  const { marginTop } = StyleSheet.flatten(style) ?? {};
  return <View style={{ flexShrink: 1, marginTop, paddingBottom: isOpen ? offset : 0 }}>{children}</View>;
}
