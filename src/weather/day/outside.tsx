/*
 * Draws the weather as it is now: a gradient at the back, a picture over it, and lines of text on
 * top. The current slot decides between day and night, and with that the gradient and the text
 * colour, and it supplies what is needed to choose a picture. The text sits in a scroll view that
 * fills the page, so that pulling it down loads a new forecast.
 */
import { LinearGradient } from "expo-linear-gradient";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import { PersistentImage } from "@/ui/picture/remote-image";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { isDayAuto } from "../codes";
import { codeOf, type DayWeather } from "../forecast";
import { PullForForecast } from "../forecast-part";
import { feelTemp } from "../tools";
import { getWeatherPicturePngAuto } from "./landscape";

/** The background of the picture, which may come late or never: with it, the text can always be read. */
const skies = {
  day: ["#8fcbe2", "#e6f3f5"],
  night: ["#081730", "#4a3d6c"],
} as const;

/** A picture of the current weather, with the day's most important values. */
export function Outside({ weather }: { weather: DayWeather }) {
  const { t } = useLang("weather");
  // Here firstToday is a position in the list, while on a slot it is a flag. Without it the first
  // slot counts, and an empty list gives no slot at all.
  const slot = weather.by_hours_first_day[weather.firstToday ?? 0];
  const code = (slot && codeOf(slot)) ?? "";
  const { sunrise, sunset, temperature_max, temperature_min, temperature, wind } = weather;
  // Without a slot there is no time to judge by, so it counts as day.
  const isDay = !slot || isDayAuto(code, sunrise, sunset, slot.dt_txt);
  // A picture that comes with the forecast goes first. With neither that nor a slot, only the
  // gradient is seen.
  const picture =
    weather.fs ??
    (slot && getWeatherPicturePngAuto(code, slot.wind?.speed ?? 0, sunrise, sunset, slot.dt_txt));
  // A screen of 360 by 640 gives 0.56 and the larger top padding; 768 by 1024 gives 0.75 and the
  // smaller one.
  const isShort = Common.scaleWidth / Common.scaleHeight > 0.6;
  const felt = temperature === undefined ? undefined : feelTemp(temperature, wind);
  const line = (name: TextKey<"weather">, value: number | undefined, unit: string) =>
    value === undefined ? "" : `${t.text(name)}: ${value}${unit}`;
  // Missing values become empty texts and are filtered out, while 0 is kept. The trim matters if
  // both temperatures are missing: the four joining spaces alone would otherwise pass the filter
  // as a blank line.
  const lines = [
    [line("day", temperature_max, " °C ↑"), line("night", temperature_min, " °C ↑")].join("    ").trim(),
    line("feel", felt, " °C"),
    line("wind_speed", wind, t.text("kmh")),
    t.word("weathers", weather.weather),
  ].filter(Boolean);
  return (
    <LinearGradient colors={skies[isDay ? "day" : "night"]} style={sharedStyles.container}>
      {picture && (
        <PersistentImage
          source={picture as { uri: string }}
          style={StyleSheet.absoluteFill}
          contentFit={Common.isLandscape ? "scale-down" : "cover"}
        />
      )}
      <ScrollView refreshControl={<PullForForecast />} style={StyleSheet.absoluteFill}>
        <View style={[styles.lines, { paddingTop: isShort ? 40 : 70 }]}>
          {lines.map((text) => (
            <Text key={text} style={[styles.line, { color: isDay ? "#01132C" : "#ffffff" }]}>
              {text}
            </Text>
          ))}
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8, paddingHorizontal: 20 },
  line: { fontSize: 18, lineHeight: 26 },
});
