/*
 * Lists the coming days, each as a row that unfolds into its values and its strip of hours. The
 * list waits for the forecast through the shared wrapper, and each row keeps its own open state.
 * Texts come from the translations, including the date, which is translated word by word.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { Translator } from "@/i18n";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { Pressable } from "@/ui/button/pressable";
import { CachedSvgImage, Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { getWeatherIconPngAuto } from "./codes";
import { HourStrip } from "./day/hours";
import { eighthOf, Facts, Sun, useWording, withUnit } from "./facts";
import type { DaySummary } from "./forecast";
import { ForecastPart, PullForForecast } from "./forecast-part";

export function FiveDays() {
  // An empty list counts as missing, so the skeleton or the retry is shown; an empty array is
  // truthy and would otherwise be drawn as a blank page. Rows are keyed by place, so while the
  // list stays mounted an open row stays open at its place, even if a new forecast puts another
  // day there.
  return (
    <ForecastPart of={({ days }) => (days.length > 0 ? days : undefined)} skeleton={<Busy />}>
      {(list) => (
        <FlatList
          data={list}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => <Day day={item} />}
          ItemSeparatorComponent={Separator}
          refreshControl={<PullForForecast />}
        />
      )}
    </ForecastPart>
  );
}

/** Translates the day and the month, which the city writes in Polish. */
function dateIn(t: Translator, date = "") {
  // Both tables map Polish words to the user's own. The date is lowercased first, so their keys
  // have to be in lower case to match. Each word is replaced once at most, days before months, and
  // one without a translation stays Polish. A missing date gives an empty text.
  const words = [t("day_names_translation", "common"), t("month_names_gen_translation", "common")];
  return words
    .flatMap((names) => Object.entries<string | false>(names))
    .reduce((text, [polish, own]) => (own ? text.replace(polish, own) : text), date.toLowerCase());
}

/** A short summary of a day. Pressing it shows the details. */
function Day({ day }: { day: DaySummary }) {
  const { t } = useLang("weather");
  const [isOpen, setOpen] = useState(false);
  // The details are inside the pressable area, so a press on them folds the day again. The strip
  // of hours is outside it, so touching or scrolling it doesn't. It gets no start offset, as these
  // days have no current slot to go to.
  return (
    <View>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <View style={styles.day}>
          <View style={styles.words}>
            <Text kind="strong">{dateIn(t, day.date)}</Text>
            <Text kind="small">{t.word("weathers", day.weather)}</Text>
          </View>
          <CachedSvgImage pngSource={getWeatherIconPngAuto(day.icon)} style={styles.sky} />
          <View style={styles.temperatures}>
            <Text kind="strong">{withUnit(day.temperature_max, " °C")}</Text>
            <Text kind="small" colour="gray">
              {withUnit(day.temperature_min, " °C")}
            </Text>
          </View>
          <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.arrow} />
        </View>
        {isOpen && <Details day={day} />}
      </Pressable>
      {isOpen && <HourStrip slots={day.by_hours} />}
    </View>
  );
}

/**
 * Drawn only while its day is open. A missing value leaves its row in place with an empty text.
 * Math.floor takes the eighth in which the degrees lie: 100 / 45 is 2.2 and gives 2.
 */
function Details({ day }: { day: DaySummary }) {
  const { t } = useLang("weather");
  const wording = useWording();
  return (
    <View style={styles.details}>
      <Facts
        rows={[
          [t.text("humidity"), withUnit(day.humidity, "%")],
          [t.text("pressure"), withUnit(day.pressure, ` ${t.text("hpa")}`)],
          [t.text("wind"), wording.wind(day.wind, eighthOf(day.wind_deg, Math.floor))],
          [t.text("uv"), wording.uv(day.uv)],
        ]}
      />
      <Sun of={day} />
    </View>
  );
}

/**
 * The least width of the temperatures keeps the icons in line from row to row, whether a number
 * has one digit or two.
 */
const styles = StyleSheet.create({
  day: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20, paddingVertical: 14 },
  words: { flex: 1, gap: 2 },
  sky: { width: 40, height: 40 },
  temperatures: { minWidth: 52, alignItems: "flex-end" },
  arrow: { width: 16, height: 16 },
  details: { gap: 16, paddingBottom: 16 },
});
