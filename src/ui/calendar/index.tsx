import { type ReactNode, useState } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { focusableText } from "@/platform/focus";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "../button/icon-button";
import { Text } from "../text";
import { type DaysProps, MonthGrid } from "./month-grid";
import { firstDay, monthsLater, today } from "./weeks";

export { type DayMark, MonthGrid, Weeks } from "./month-grid";
export { daysLater, firstDay, isSameMonth, monthsLater, today, weeksOf } from "./weeks";

interface Props extends DaysProps {
  /** The month of this day shows first; without it the current one. */
  start?: string;
  /** Called with the first day of the month that the user has turned to. */
  onMonth?: (firstDay: string) => void;
  /** Gets the element with the month's name, to lead a screen reader there. */
  nameRef?: (name: HostInstance | null) => void;
  /** Draws the month, in place of a `MonthGrid`. */
  children?: (month: string) => ReactNode;
}

/** A month with marks on its days, and arrows to the months before and after. Days are texts, such as "2026-02-14". */
export function MonthCalendar({ start, onMonth, nameRef, children, ...days }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  const [month, setMonth] = useState(() => firstDay(start ?? today()));
  const nameOf = useMonthName();
  const arrow = (icon: "common/arrow-left" | "common/arrow-right", by: number) => {
    const other = monthsLater(month, by);
    const turn = () => {
      setMonth(other);
      onMonth?.(other);
    };
    return (
      <IconButton icon={icon} label={nameOf(other)} tintColor={shapes.calendarArrowColor} onPress={turn} />
    );
  };
  return (
    <View>
      <View style={styles.header}>
        {arrow("common/arrow-left", -1)}
        <Text
          ref={nameRef}
          {...focusableText()}
          kind="strong"
          role="heading"
          aria-live="polite"
          style={styles.name}
        >
          {nameOf(month)}
        </Text>
        {arrow("common/arrow-right", 1)}
      </View>
      {children ? children(month) : <MonthGrid month={month} {...days} />}
    </View>
  );
}

/** Names the month of a day: "Marzec 2026". */
export function useMonthName() {
  const { t } = useLang("common");
  return (day: string) => `${t("month_names")[Number(day.slice(5, 7)) - 1]} ${day.slice(0, 4)}`;
}

const styles = StyleSheet.create({
  name: { outlineStyle: "none" } as object,
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
