import { DateTime } from "luxon";
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { useStillness } from "@/ui/motion";
import { Text } from "@/ui/text";

const WIDTH = 72;
/** How many days show before the chosen one. */
const BEFORE = 2;

interface Props {
  /** 2026-05-10 */
  chosen: string;
  onDay: (day: string) => void;
}

/** The days of a month in a row that scrolls to the chosen one. */
export function DayStrip({ chosen, onDay }: Props) {
  const isStill = useStillness();
  const row = useRef<ScrollView>(null);
  const day = DateTime.fromISO(chosen);
  const x = WIDTH * Math.max(0, day.day - 1 - BEFORE);
  const show = (animated: boolean) => row.current?.scrollTo({ x, animated });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another day moves the row
  useEffect(() => show(!isStill), [x]);
  const days = Array.from({ length: Number(day.daysInMonth) }, (_, place) => day.set({ day: place + 1 }));
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => show(false)}
      style={styles.strip}
    >
      {days.map((one) => (
        <Day
          key={one.day}
          day={one}
          isChosen={one.day === day.day}
          onPress={() => {
            onDay(`${one.toISODate()}`);
            // The row moves.
            catchDoubleTap();
          }}
        />
      ))}
    </ScrollView>
  );
}

function Day({ day, isChosen, onPress }: { day: DateTime; isChosen: boolean; onPress: () => void }) {
  const { t } = useLang("common");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const color = isChosen ? fontColors.articleCategorySelected : fontColors.articleCategory;
  const weekday = t("day_names_short")[day.weekday % 7];
  return (
    <Pressable
      role="button"
      aria-label={`${weekday} ${day.day}`}
      {...marked("aria-pressed", isChosen)}
      onPress={onPress}
      style={[styles.day, isChosen && { backgroundColor: shapes.semitransparentBorder }]}
    >
      <Text kind="small" style={{ color }}>
        {weekday?.toUpperCase()}
      </Text>
      <View style={[styles.line, { backgroundColor: color }]} />
      <Text kind="heading" role="none" style={{ color }}>
        {day.day}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  day: { width: WIDTH, alignItems: "center", gap: 4, paddingVertical: 8, borderRadius: 10 },
  line: { width: 20, height: 1 },
});
