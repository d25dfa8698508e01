import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { monthsLater } from "@/ui/calendar";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Props {
  /** Any day of the month. */
  day: string;
  /** The person has turned to another month: its first day. */
  onMonth: (firstDay: string) => void;
  isUnfolded: boolean;
  onToggle: () => void;
}

/** The month, to turn over, and to fold out into all its days. */
export function MonthRow({ day, onMonth, isUnfolded, onToggle }: Props) {
  const { t } = useLang("common");
  const nameOf = (any: string) => `${t("month_names")[Number(any.slice(5, 7)) - 1]} ${any.slice(0, 4)}`;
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
