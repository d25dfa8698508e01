import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/text";

interface Props {
  label: string;
  text?: string;
  /** The text's colour on a coloured background. */
  color?: string;
  /** In place of `text`. */
  children?: ReactNode;
}

/** A label with its value. */
export function Fact({ label, text, color, children }: Props) {
  const own = color && { color };
  return (
    <View style={styles.fact}>
      <Text kind="small" style={[styles.label, own]}>
        {label}
      </Text>
      {children ?? (
        <Text kind="body" style={own}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, opacity: 0.85 },
});
