import { StyleSheet } from "react-native";
import { Text } from "@/ui/text";

/** A lesson's place in the day, in a ring. `color` for a coloured ground. */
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
