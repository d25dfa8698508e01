import type { ReactNode } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { educationTools } from "@/services/education";
import { type Id, isSameId } from "@/services/values";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { daysLater } from "@/ui/calendar";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { shownDate } from "../pupil";
import type { WeekChoice } from "./choices";
import { LessonNumber } from "./lesson-number";

/** An entry at a lesson of a day. */
interface WeekEntry {
  id: Id;
  day: string;
  lesson?: number;
  subject: string;
  /** Its state for screen readers, which a coloured background shows to others. */
  state?: string;
  style: ViewStyle;
  /** The background. */
  color?: string;
}

interface GridProps {
  entries: readonly WeekEntry[];
  /** The entry whose details are open below its row. */
  opened?: Id;
  onOpen: (id: Id) => void;
  /** The details. */
  children: ReactNode;
}

interface Props extends Omit<GridProps, "entries"> {
  choice: WeekChoice;
  /** The entries of the week on show; missing while they load. */
  entries?: readonly WeekEntry[];
}

/** A week as a grid of days and lessons. Only weeks with entries can be chosen. */
export function WeekView({ choice: { weeks, monday = "", choose }, entries, ...grid }: Props) {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const place = weeks.indexOf(monday);
  const titleOf = (week: string) => `${shownDate(week)} - ${shownDate(daysLater(week, 6))}`;
  const arrow = (icon: "common/arrow-left" | "common/arrow-right", week: string | undefined) => (
    <IconButton
      icon={icon}
      label={week ? titleOf(week) : ""}
      disabled={!week}
      aria-hidden={!week}
      style={!week && styles.noWay}
      onPress={() => week && choose(week)}
    />
  );
  return (
    <>
      <View style={styles.weeks}>
        {arrow("common/arrow-left", weeks[place - 1])}
        <Text kind="strong" aria-live="polite">
          {titleOf(monday)}
        </Text>
        {arrow("common/arrow-right", weeks[place + 1])}
      </View>
      {entries ? (
        <Grid key={monday} monday={monday} entries={entries} {...grid} />
      ) : (
        <ActivityIndicator size="large" color={activityColor} style={styles.busy} />
      )}
    </>
  );
}

const LESSONS = Array.from({ length: 12 }, (_, lesson) => lesson);
const NUMBERS = 32;

/** Monday to Friday fit on the screen; the weekend is reached by scrolling. */
const columnWidth = () => (Common.scaleWidth - 2 * EDGE - NUMBERS) / 5;

function Grid({ monday, entries, opened, onOpen, children }: GridProps & { monday: string }) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const [sunday = "", ...others] = t("day_names_short");
  const names = [...others, sunday];
  const days = names.map((_, ahead) => daysLater(monday, ahead));
  const width = columnWidth();
  const size = { width, height: Math.min(width, 75) };
  const at = new Map(
    entries.filter(({ subject }) => subject).map((entry) => [`${entry.day} ${entry.lesson}`, entry]),
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View>
        <View style={styles.line} aria-hidden>
          <View style={styles.number} />
          {names.map((name) => (
            <Text key={name} kind="small" style={[styles.name, { width }]}>
              {name}
            </Text>
          ))}
        </View>
        {LESSONS.map((lesson) => {
          const line = days.map((day) => at.get(`${day} ${lesson}`));
          const place = line.findIndex((entry) => entry && isSameId(entry.id, opened));
          return (
            <View key={lesson}>
              <View style={styles.line}>
                <View style={styles.number}>
                  <LessonNumber number={lesson} />
                </View>
                {line.map((entry, weekday) => (
                  <View key={days[weekday]} style={[styles.place, size]}>
                    {entry ? (
                      <Cell
                        entry={entry}
                        label={[names[weekday], lesson, entry.subject, entry.state]
                          .filter(Boolean)
                          .join(", ")}
                        isOpen={weekday === place}
                        onPress={() => onOpen(entry.id)}
                      />
                    ) : (
                      <View
                        style={[styles.cell, styles.empty, { backgroundColor: shapes.semitransparentBorder }]}
                      />
                    )}
                  </View>
                ))}
              </View>
              {place >= 0 && (
                // Stands in the part of the row that is in sight together with the entry.
                <View style={{ width: NUMBERS + 5 * width, marginLeft: Math.max(0, place - 4) * width }}>
                  {children}
                </View>
              )}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

interface CellProps {
  entry: WeekEntry;
  label: string;
  isOpen: boolean;
  onPress: () => void;
}

function Cell({ entry, label, isOpen, onPress }: CellProps) {
  const { blueBorderColor } = useCurrentTheme().themeStyles.shapes;
  const [short] = educationTools.decodeEducationLectionName(entry.subject);
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-expanded={isOpen}
      onPress={onPress}
      style={[
        styles.cell,
        isOpen && { outlineWidth: 2, outlineColor: blueBorderColor, outlineStyle: "solid" },
      ]}
    >
      <View style={[styles.ground, entry.style]}>
        <Text kind="small" style={[styles.short, entry.color && { color: entry.color }]}>
          {short}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  weeks: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  noWay: { opacity: 0.25 },
  busy: { marginVertical: 60 },
  line: { flexDirection: "row", alignItems: "center" },
  number: { width: NUMBERS },
  name: { textAlign: "center", paddingVertical: 6 },
  place: { padding: 2 },
  cell: { flex: 1, borderRadius: 6 },
  empty: { opacity: 0.5 },
  ground: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: 6 },
  short: { fontSize: 13, lineHeight: 17 },
});
