import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { monthsLater, weeksOf } from "@/ui/calendar";
import { CHOSEN, DayFace } from "@/ui/calendar/day-face";
import { Icon } from "@/ui/icon";
import { useStillness } from "@/ui/motion";
import { Text } from "@/ui/text";

interface Props {
  /** Such as "2026-02-14". */
  chosen: string;
  /** No day can be chosen now. */
  isResting: boolean;
  onChoose: (day: string) => void;
}

/** Chooses a month, and a day from a single row. The row unfolds to the whole month. */
export function Month({ chosen, isResting, onChoose }: Props) {
  const { t } = useLang("common");
  const [isGridOpen, setGridOpen] = useState(false);
  const nameOf = (day: string) =>
    `${t("month_names")[Number(day.slice(5, 7)) - 1]?.toUpperCase()} ${day.slice(0, 4)}`;
  const arrow = (icon: "common/arrow-left" | "common/arrow-right", by: number) => {
    const other = monthsLater(chosen, by);
    return <IconButton icon={icon} label={nameOf(other)} onPress={() => onChoose(other)} />;
  };
  const days = weeksOf(chosen);
  const shared = { days, chosen, isResting, onChoose };
  return (
    <>
      <View style={styles.bar}>
        {arrow("common/arrow-left", -1)}
        <Pressable
          role="button"
          aria-expanded={isGridOpen}
          style={styles.name}
          onPress={() => setGridOpen(!isGridOpen)}
        >
          <Text kind="strong">{nameOf(chosen)}</Text>
          <Icon picture={isGridOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.chevron} />
        </Pressable>
        {arrow("common/arrow-right", 1)}
      </View>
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
      style={{ backgroundColor: lighterBackgroundColor }}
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
  const { t } = useLang("common");
  return (
    <Pressable
      role="radio"
      aria-checked={day === chosen}
      aria-label={`${numberOf(day)} ${t("month_names_gen")[Number(day.slice(5, 7)) - 1]}`}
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
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", padding: 5 },
  name: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 10 },
  chevron: { width: 18, height: 18 },
  grid: { paddingHorizontal: 10, paddingVertical: 5, backgroundColor: CHOSEN.ground },
  week: { flexDirection: "row" },
  place: { flex: 1, height: 40, alignItems: "center", justifyContent: "center", borderRadius: 10 },
  text: { textAlign: "center", fontSize: 16, lineHeight: 40, color: CHOSEN.text },
  pale: { opacity: 0.5 },
  sunday: { color: CHOSEN.line },
  chosen: { backgroundColor: "#FFFFFF" },
  cell: { width: CELL },
});
