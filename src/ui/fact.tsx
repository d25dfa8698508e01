import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Private } from "./private";
import { Text, type TextKind } from "./text";

interface Props {
  label: string;
  /** A text, or an element that is drawn in its place. */
  value: ReactNode;
  /** The label's colour. */
  colour?: ComponentProps<typeof Text>["colour"];
  /** The kind of the value's text. */
  kind?: TextKind;
  /** Recordings of the session hide it. */
  isPrivate?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A label with its value below. */
export function Fact({ label, value, colour = "blueLight", kind = "body", isPrivate, style }: Props) {
  const Frame = isPrivate ? Private : View;
  return (
    <Frame style={[styles.fact, style]}>
      <Text kind="small" colour={colour}>
        {label}
      </Text>
      {typeof value === "object" ? value : <Text kind={kind}>{value}</Text>}
    </Frame>
  );
}

const styles = StyleSheet.create({ fact: { flexShrink: 1, gap: 2 } });
