import { type ReactNode, useState } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { focusableText } from "@/platform/focus";
import { Text } from "../text";
import { MonthBar } from "./month-bar";
import { type DaysProps, MonthGrid } from "./month-grid";
import { useMonthName } from "./names";
import { firstDay, today } from "./weeks";

export { type DayMark, Weeks } from "./month-grid";
export { useMonthName } from "./names";
export { daysLater, firstDay, isSameMonth, today } from "./weeks";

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
  const [month, setMonth] = useState(() => firstDay(start ?? today()));
  const nameOf = useMonthName();
  const turn = (other: string) => {
    setMonth(other);
    onMonth?.(other);
  };
  return (
    <View>
      <MonthBar month={month} onTurn={turn}>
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
      </MonthBar>
      {children ? children(month) : <MonthGrid month={month} {...days} />}
    </View>
  );
}

const styles = StyleSheet.create({ name: { outlineStyle: "none" } as object });
