import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { useStillness } from "../motion";
import { Text } from "../text";
import { CHOSEN, DayFace } from "./day-face";
import { MonthBar } from "./month-bar";
import { useDayName, useMonthName } from "./names";
import { weeksOf } from "./weeks";

interface Props {
  /** Such as "2026-02-14". */
  chosen: string;
  /** No day can be chosen now. */
  isResting?: boolean;
  onChoose: (day: string) => void;
}

/** The days of a month in a row that scrolls to the chosen one. Pressing the month's name unfolds all its weeks. */
export function DayChooser({ chosen, isResting, onChoose }: Props) {
  const [isGridOpen, setGridOpen] = useState(false);
  const nameOf = useMonthName();
  const days = weeksOf(chosen);
  const shared = { days, chosen, isResting, onChoose };
  return (
    <>
      <MonthBar month={chosen} onTurn={onChoose}>
        <Pressable
          role="button"
          aria-expanded={isGridOpen}
          style={styles.name}
          onPress={() => setGridOpen(!isGridOpen)}
        >
          <Text kind="strong">{nameOf(chosen).toUpperCase()}</Text>
          <Icon picture={isGridOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.chevron} />
        </Pressable>
      </MonthBar>
      {isGridOpen && <Grid {...shared} />}
      <Row {...shared} />
    </>
  );
}

type DaysProps = Props & { days: ReturnType<typeof weeksOf> };

const numberOf = (day: string) => Number(day.slice(8));

function Grid({ days, ...props }: DaysProps) {
  const { t } = useLang("common");
  const [sunday, ...others] = t("day_names_short");
  return (
    <View style={styles.grid} role="radiogroup">
      <View style={styles.week} aria-hidden>
        {[...others, sunday].map((name, place) => (
          <Text key={name} style={[styles.place, styles.text, place < 6 ? styles.pale : styles.sunday]}>
            {name}
          </Text>
        ))}
      </View>
      {days.map((week) => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, place) =>
            day ? (
              <Day
                key={day}
                day={day}
                {...props}
                style={[styles.place, day === props.chosen && styles.chosen]}
              >
                <Text style={[styles.text, place === 5 && styles.pale, place === 6 && styles.sunday]}>
                  {numberOf(day)}
                </Text>
              </Day>
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty place has no name
              <View key={place} style={styles.place} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const CELL = 72;

/** Scrolls the chosen day to the third place. */
function Row({ days, ...props }: DaysProps) {
  const { lighterBackgroundColor } = useCurrentTheme().themeStyles.shapes;
  const isStill = useStillness();
  const row = useRef<ScrollView>(null);
  const showChosen = () =>
    row.current?.scrollTo({ x: Math.max(0, CELL * (numberOf(props.chosen) - 3)), animated: !isStill });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice moves the row, not each drawing
  useEffect(showChosen, [props.chosen]);
  const choose = (day: string) => {
    props.onChoose(day);
    // The row moves, so a second tap would hit another day.
    catchDoubleTap();
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      style={[styles.row, { backgroundColor: lighterBackgroundColor }]}
      onContentSizeChange={showChosen}
    >
      {days.flatMap((week) =>
        week.map((day, place) =>
          day ? (
            <Day key={day} day={day} {...props} onChoose={choose} style={styles.cell}>
              <DayFace weekday={place + 1} day={numberOf(day)} isChosen={day === props.chosen} />
            </Day>
          ) : null,
        ),
      )}
    </ScrollView>
  );
}

interface DayProps extends Props {
  day: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Day({ day, chosen, isResting, onChoose, style, children }: DayProps) {
  const nameOf = useDayName();
  return (
    <Pressable
      role="radio"
      aria-checked={day === chosen}
      aria-label={nameOf(day)}
      disabled={isResting}
      onPress={() => onChoose(day)}
      style={style}
    >
      {children}
    </Pressable>
  );
}

/** The whole month looks the same in every theme, with red Sundays. */
const styles = StyleSheet.create({
  name: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 10 },
  chevron: { width: 18, height: 18 },
  grid: { paddingHorizontal: 10, paddingVertical: 5, backgroundColor: CHOSEN.ground },
  week: { flexDirection: "row" },
  place: { flex: 1, height: 40, alignItems: "center", justifyContent: "center", borderRadius: 10 },
  text: { textAlign: "center", fontSize: 16, lineHeight: 40, color: CHOSEN.text },
  pale: { opacity: 0.5 },
  sunday: { color: CHOSEN.line },
  chosen: { backgroundColor: "#FFFFFF" },
  row: { flexGrow: 0 },
  cell: { width: CELL },
});
