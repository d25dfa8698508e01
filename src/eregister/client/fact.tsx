import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "@/ui/text";

/** A value under its name. `color` for a coloured ground. */
export function Fact({ label, text, color }: { label: string; text: string; color?: string }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const shown = { color: color ?? fontColors.light };
  return (
    <View style={styles.fact}>
      <Text style={[styles.label, shown]}>{label}</Text>
      <Text style={[styles.text, shown]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexShrink: 1 },
  label: { fontSize: 11, lineHeight: 15, opacity: 0.8 },
  text: { fontSize: 15, lineHeight: 20 },
});
