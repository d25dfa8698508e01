import { StyleSheet } from "react-native";
import { Text } from "@/ui/text";

/** The number of a lesson in a ring. `color` is for a coloured background. */
export const LessonNumber = ({ number, color }: { number?: number; color?: string }) => (
  <Text kind="small" style={[styles.ring, color ? { color, borderColor: color } : styles.grey]}>
    {number}
  </Text>
);

const styles = StyleSheet.create({
  ring: {
    width: 26,
    height: 26,
    borderWidth: 1,
    borderRadius: 13,
    fontSize: 13,
    lineHeight: 24,
    textAlign: "center",
  },
  grey: { borderColor: "#808080" },
});
