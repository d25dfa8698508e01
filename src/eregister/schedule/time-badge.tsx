import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

/** A time, if it is known. `color` is for a coloured background. */
export function TimeBadge({ text, color }: { text?: string; color?: string }) {
  const { shapes, fontColors, buttonColors } = useCurrentTheme().themeStyles;
  if (!text) return null;
  const ground = color ? "rgba(0, 0, 0, .5)" : shapes.backgroundColor;
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <Icon picture="common/clock" style={styles.clock} tintColor={color ?? buttonColors.icons} />
      <Text kind="small" style={{ color: color ?? fontColors.light }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  clock: { width: 16, height: 16 },
});
