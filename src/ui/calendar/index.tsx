import { pictures } from "@assets/pictures";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "../icon";
import { Text } from "../text";
import { type DaysProps, MonthGrid } from "./month-grid";
import { firstDay, monthsLater, today } from "./weeks";

export { type DayMark, MonthGrid } from "./month-grid";

interface Props extends DaysProps {
  /** It opens at the month of this day; otherwise of today. */
  start?: string;
  /** The person has turned to another month: its first day. */
  onMonth?: (firstDay: string) => void;
}

/** A month to turn over, with marks on its days. All days are texts, such as "2026-02-14". */
export function MonthCalendar({ start, onMonth, ...days }: Props) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const [month, setMonth] = useState(() => firstDay(start ?? today()));
  const nameOf = useMonthName();
  const arrow = (picture: "common/arrow-left" | "common/arrow-right", by: number) => {
    const other = monthsLater(month, by);
    const turn = () => {
      setMonth(other);
      onMonth?.(other);
    };
    return <Arrow picture={picture} label={nameOf(other)} onPress={turn} />;
  };
  return (
    <View>
      <View style={styles.header}>
        {arrow("common/arrow-left", -1)}
        <Text role="heading" aria-live="polite" style={[styles.title, { color: fontColors.light }]}>
          {nameOf(month)}
        </Text>
        {arrow("common/arrow-right", 1)}
      </View>
      <MonthGrid month={month} {...days} />
    </View>
  );
}

function useMonthName() {
  const { t } = useLang("common");
  return (day: string) => `${t("month_names")[Number(day.slice(5, 7)) - 1]} ${day.slice(0, 4)}`;
}

interface ArrowProps {
  picture: "common/arrow-left" | "common/arrow-right";
  label: string;
  onPress: () => void;
}

function Arrow({ picture, label, onPress }: ArrowProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
    >
      <CachedSvgImage
        pngSource={pictures[picture]}
        style={styles.icon}
        tintColor={shapes.calendarArrowColor}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { fontFamily: "overpasssemibold", fontSize: 16 },
  arrow: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
  pressed: { opacity: 0.6 },
});
