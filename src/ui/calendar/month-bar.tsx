import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { IconButton } from "../button/icon-button";
import { useMonthName } from "./names";
import { monthsLater } from "./weeks";

interface Props {
  /** Any day of the month on show. */
  month: string;
  /** Called with the first day of the month before or after. */
  onTurn: (firstDay: string) => void;
  /** Names the month on show. */
  children: ReactNode;
}

/** The name of a month between the arrows to the months before and after. */
export function MonthBar({ month, onTurn, children }: Props) {
  const { calendarArrowColor } = useCurrentTheme().themeStyles.shapes;
  const nameOf = useMonthName();
  const arrow = (icon: "common/arrow-left" | "common/arrow-right", by: number) => {
    const other = monthsLater(month, by);
    return (
      <IconButton
        icon={icon}
        label={nameOf(other)}
        tintColor={calendarArrowColor}
        onPress={() => onTurn(other)}
      />
    );
  };
  return (
    <View style={styles.bar}>
      {arrow("common/arrow-left", -1)}
      {children}
      {arrow("common/arrow-right", 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
