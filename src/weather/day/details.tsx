/*
 * Puts together the scrolling content that the pages for today and tomorrow share. One list of
 * slots feeds the strips of hours, rain and wind, and one computed offset lets them all begin at
 * the same slot. Values below the strips come from the day itself, apart from the strongest wind,
 * which is worked out from the slots.
 */
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { StationAir } from "../air/stations";
import { eighthOf, Facts, Sun, useWording, withUnit } from "../facts";
import type { AirBlock, DayWeather } from "../forecast";
import { COLUMN } from "../strip";
import { Advice } from "./advice";
import { Hours, Rain, Wind } from "./hours";
import { windRange } from "./measures";

export interface Day {
  weather: DayWeather;
  air: AirBlock | undefined;
  /**
   * Handed on to the advice alone; today's page leaves it out.
   */
  isTomorrow?: boolean;
}

/** All details of a day's weather. */
export function DayDetails({ weather, air, isTomorrow }: Day) {
  const { t } = useLang("weather");
  const slots = weather.by_hours_first_day;
  // Without a flagged slot findIndex gives -1, which the lower limit turns into 0, the start of
  // the strip. A flag on the fourth slot gives 3 * COLUMN.
  const start =
    COLUMN *
    Math.max(
      0,
      slots.findIndex(({ firstToday }) => firstToday),
    );
  return (
    <View style={styles.blocks}>
      {air && (
        <>
          <StationAir air={air} />
          <Separator />
        </>
      )}
      <Hours slots={slots} start={start} />
      <Advice weather={weather} isTomorrow={isTomorrow} />
      <Separator />
      <Values weather={weather} />
      <Separator />
      <Sun of={weather} />
      <Separator />
      <Rain slots={slots} start={start} />
      <Separator />
      <Wind slots={slots} start={start} />
      <Text style={styles.credit} colour="light">
        {t.text("yr_hint")}
      </Text>
    </View>
  );
}

function Values({ weather }: { weather: DayWeather }) {
  const { t } = useLang("weather");
  const wording = useWording();
  const { humidity, pressure, wind, uv, wind_deg } = weather;
  const [, most] = windRange(weather.by_hours_first_day) ?? [];
  // Rounding can reach 8, which is north again: 350 / 45 is 7.8, rounds to 8 and becomes 0. A
  // missing direction stays -1, finds no name and is left out of the text.
  const towards = eighthOf(wind_deg, Math.round) % 8;
  return (
    <Facts
      rows={[
        [t.text("humidity"), withUnit(humidity, "%")],
        [t.text("pressure"), withUnit(pressure, ` ${t.text("hpa")}`)],
        [t.text("wind_now"), wording.wind(wind, towards)],
        [t.text("wind"), most === undefined ? "" : wording.wind(most, towards)],
        [t.text("uv"), wording.uv(uv)],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 16, paddingVertical: 16 },
  credit: { paddingHorizontal: 20, fontSize: 12, lineHeight: 17, textAlign: "center" },
});
