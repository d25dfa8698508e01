import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";

/** Colours of the chosen day, the same by day and by night. */
export const CHOSEN = { ground: "#94EFFD", text: "#01132C", line: "#A83766" };

interface Props {
  /** From Monday, 1, to Sunday, 7. */
  weekday: number;
  day: number;
  isChosen?: boolean;
}

/** One day in a row of days: its weekday and its number. */
export function DayFace({ weekday, day, isChosen }: Props) {
  const { t } = useLang("common");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const color = isChosen ? CHOSEN.text : fontColors.light;
  return (
    <View style={[styles.face, isChosen && { backgroundColor: CHOSEN.ground }]}>
      <Text style={{ color }}>{t("day_names_short")[weekday % 7]?.toUpperCase()}</Text>
      <View
        style={[styles.rule, { backgroundColor: isChosen ? CHOSEN.line : shapes.reservationBlueColor }]}
      />
      <Text weight="bold" style={[styles.number, { color }]}>
        {day}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { alignItems: "center", gap: 6, paddingVertical: 10, borderRadius: 10 },
  rule: { width: 20, height: 2 },
  number: { fontSize: 18 },
});
