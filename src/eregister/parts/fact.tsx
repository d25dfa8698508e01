import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/text";

/** A label with its value. `color` is the text's colour on a coloured background. */
export function Fact({ label, text, color }: { label: string; text: string; color?: string }) {
  const own = color && { color };
  return (
    <View style={styles.fact}>
      <Text kind="small" style={[styles.label, own]}>
        {label}
      </Text>
      <Text kind="body" style={own}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, opacity: 0.85 },
});
