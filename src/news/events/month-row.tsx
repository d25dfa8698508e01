import { StyleSheet, View } from "react-native";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { monthsLater, useMonthName } from "@/ui/calendar";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Props {
  /** Any day of the month. */
  day: string;
  /** Called with the first day of the month that the user has turned to. */
  onMonth: (firstDay: string) => void;
  isUnfolded: boolean;
  onToggle: () => void;
}

/** The name of the month, with arrows to its neighbours. Pressing the name shows all days of the month. */
export function MonthRow({ day, onMonth, isUnfolded, onToggle }: Props) {
  const nameOf = useMonthName();
  const before = monthsLater(day, -1);
  const after = monthsLater(day, 1);
  return (
    <View style={styles.row}>
      <IconButton icon="common/arrow-left" label={nameOf(before)} onPress={() => onMonth(before)} />
      <Pressable role="button" aria-expanded={isUnfolded} onPress={onToggle} style={styles.month}>
        <Text kind="strong">{nameOf(day).toUpperCase()}</Text>
        <Icon picture={isUnfolded ? "common/arrow-up" : "common/arrow-down"} style={styles.icon} />
      </Pressable>
      <IconButton icon="common/arrow-right" label={nameOf(after)} onPress={() => onMonth(after)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 10, paddingVertical: 4 },
  month: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44, paddingHorizontal: 12 },
  icon: { width: 18, height: 18 },
});
