import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { marked } from "../button/marked";
import { Pressable } from "../button/pressable";
import { Text } from "../text";
import { useDayName } from "./names";
import { isSameMonth, today, wholeWeeks } from "./weeks";

export interface DayMark {
  /** Fills the day, as #rrggbb. */
  fill?: string;
  /** What the mark means, for screen readers. */
  label?: string;
  /** Can't be chosen. */
  disabled?: boolean;
}

export interface DaysProps {
  chosen?: string;
  markOf?: (day: string) => DayMark | undefined;
  /** Without it the days can't be pressed. */
  onDay?: (day: string) => void;
}

interface WeeksProps {
  /** Any day of the month. */
  month: string;
  /** Writes the names of the weekdays in capitals. */
  capitals?: boolean;
  /** Also called for days of the months before and after, in the first and the last week. */
  drawDay: (day: string) => ReactNode;
  /** Drawn below each week. */
  below?: (week: readonly string[]) => ReactNode;
}

/** The weeks of a month, under the names of the weekdays. */
export function Weeks({ month, capitals, drawDay, below }: WeeksProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  const [sunday, ...others] = t("day_names_short");
  return (
    <>
      <View style={[styles.week, styles.names, { borderColor: shapes.semitransparentBorder }]} aria-hidden>
        {[...others, sunday].map((name) => (
          <Text key={name} colour="dropdownLight" style={styles.name}>
            {capitals ? name?.toUpperCase() : name}
          </Text>
        ))}
      </View>
      {wholeWeeks(month).map((week) => (
        <Fragment key={week[0]}>
          <View style={styles.week}>
            {week.map((day) => (
              <Fragment key={day}>{drawDay(day)}</Fragment>
            ))}
          </View>
          {below?.(week)}
        </Fragment>
      ))}
    </>
  );
}

/** The days of one month to look at, or to choose from. */
export function MonthGrid({ month, ...days }: DaysProps & { month: string }) {
  const now = today();
  return (
    <Weeks
      month={month}
      drawDay={(day) =>
        isSameMonth(day, month) ? (
          <Day day={day} isToday={day === now} {...days} />
        ) : (
          <View style={styles.place} />
        )
      }
    />
  );
}

function Day({ day, isToday, chosen, markOf, onDay }: DaysProps & { day: string; isToday: boolean }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  const mark = markOf?.(day);
  const isChosen = day === chosen;
  const fill = isChosen ? shapes.calendarBlueColor : mark?.fill;
  const color = fill ? readableOn(fill) : mark?.disabled ? fontColors.lightAlpha05 : fontColors.light;
  const number = Number(day.slice(8));
  const label = [useDayName()(day), isToday && t.text("today"), mark?.label].filter(Boolean).join(", ");
  const disc = (
    <View
      style={[
        styles.disc,
        { backgroundColor: fill },
        isToday && { borderWidth: 1, borderColor: fontColors.blueLight },
      ]}
    >
      <Text style={[styles.number, { color }]}>{number}</Text>
    </View>
  );
  if (!onDay)
    return (
      <View accessible role="img" aria-label={label} style={styles.place}>
        {disc}
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...marked("aria-pressed", isChosen)}
      disabled={Boolean(mark?.disabled)}
      onPress={() => onDay(day)}
      style={styles.place}
    >
      {disc}
    </Pressable>
  );
}

/** Dark or white, whichever is easier to read on the colour. */
function readableOn(fill: string) {
  const [red = 0, green = 0, blue = 0] = (fill.match(/\w\w/g) ?? []).map((part) => Number.parseInt(part, 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue > 127 ? "#13273d" : "#ffffff";
}

const styles = StyleSheet.create({
  week: { flexDirection: "row" },
  names: { borderTopWidth: 1, borderBottomWidth: 1, paddingVertical: 6 },
  name: { flex: 1, textAlign: "center", fontSize: 13 },
  place: { flex: 1, height: 44, alignItems: "center", justifyContent: "center" },
  disc: { width: 34, height: 34, borderRadius: 17, alignItems: "center", justifyContent: "center" },
  number: { fontSize: 16, lineHeight: 22 },
});
