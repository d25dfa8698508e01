/*
 * Draws a day's slots as strips of columns: sky and temperature, rain, and wind. Each strip gets
 * the same slots and start offset, and each column is keyed by its slot's time text, so that text
 * has to be unique within a day. Amounts, chances and wind names are worked out in the measures,
 * while this code only arranges them. The strip of hours is separate from its titled block, so
 * that the list of five days can use it without a title.
 */
import { pictures as signs } from "@assets/pictures/weather";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { CachedSvgImage, Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { getWeatherIconPngAuto, getWeatherTitle } from "../codes";
import { Block } from "../facts";
import { celsius, codeOf, type WeatherSlot } from "../forecast";
import { Column, Strip } from "../strip";
import { fallsIn, fallsInAll, rainChanceInSlot, windBand, windRange } from "./measures";

interface Props {
  slots: readonly WeatherSlot[];
  /** The offset at which the current slot begins. */
  start?: number;
}

/**
 * Cuts hours and minutes out of the text: "2024-01-10 12:00:00" gives "12:00". No Date is made, so
 * the phone's time zone can't shift it.
 */
const timeOf = ({ dt_txt }: WeatherSlot) => dt_txt.slice(11, 16);
const temperatureOf = ({ main }: WeatherSlot) =>
  main?.temp === undefined ? undefined : `${celsius(main.temp)} °C`;

/** The sky and the temperature of each slot. */
export function HourStrip({ slots, start }: Props) {
  const { t } = useLang("weather");
  // The column's label as one phrase. Only codes that begin with "yr" have their sky named here;
  // for others, or without a temperature, the filter drops the gap so that no stray comma remains.
  const spoken = (slot: WeatherSlot) => {
    const code = codeOf(slot);
    const sky = code?.startsWith("yr") && t.word("weathers", getWeatherTitle(code));
    return [timeOf(slot), sky, temperatureOf(slot)].filter(Boolean).join(", ");
  };
  return (
    <Strip start={start} forecast={slots}>
      {slots.map((slot) => (
        <Column key={slot.dt_txt} label={spoken(slot)}>
          <Text kind="small">{timeOf(slot)}</Text>
          <CachedSvgImage pngSource={getWeatherIconPngAuto(codeOf(slot))} style={styles.sky} />
          <Text kind="small" weight="semibold">
            {temperatureOf(slot)}
          </Text>
        </Column>
      ))}
    </Strip>
  );
}

export function Hours(props: Props) {
  const { t } = useLang("weather");
  return (
    <Block title={t.text("weather_per_hours")}>
      <HourStrip {...props} />
    </Block>
  );
}

/**
 * The names scroll along with the columns, so an offset above 0 has to grow by their width: 300
 * becomes 480. An offset of 0 stays 0, which keeps the names in view. Chances here are those of a
 * single slot, so 0.2 mm gives 40%, whereas the sum covers all the slots. A slot without rain
 * reads "< 0.01".
 */
export function Rain({ slots, start = 0 }: Props) {
  const { t } = useLang("weather");
  return (
    <Block title={t.text("falls")}>
      <Strip start={start && NAMES + start} forecast={slots}>
        <View style={styles.names}>
          <Text kind="small" style={styles.name}>
            {t.text("probability")}
          </Text>
          <View style={styles.sign} />
          <Text kind="small" style={styles.name}>
            {t.text("count_mm")}
          </Text>
          <Text
            kind="small"
            style={styles.name}
          >{`${t.text("day_sum")}: ${fallsInAll(slots)} ${t.text("mm")}`}</Text>
        </View>
        {slots.map((slot) => (
          <Column key={slot.dt_txt}>
            <Text kind="small" weight="semibold">{`${rainChanceInSlot(fallsIn(slot))}%`}</Text>
            <Icon picture={signs["weather/rain"] ?? {}} style={styles.sign} />
            <Text kind="small">{`< ${fallsIn(slot) || "0.01"}`}</Text>
            <Text kind="small">{timeOf(slot)}</Text>
          </Column>
        ))}
      </Strip>
    </Block>
  );
}

export function Wind({ slots, start }: Props) {
  const { t } = useLang("weather");
  // Undefined if no slot has a speed; the summary is then left out, but the strip is still drawn.
  // Speeds of 4 and 12 give "4-12", named after the stronger one.
  const range = windRange(slots);
  const band = range && windBand(range[1]);
  return (
    <Block title={t.text("wind").toUpperCase()}>
      {range && band && (
        <Text kind="small" style={styles.summary}>
          {`${t.text(band)}, ${range.join("-")} ${t.text("kmh")}`}
        </Text>
      )}
      <Strip start={start} forecast={slots}>
        {slots.map((slot) => (
          <Column key={slot.dt_txt}>
            {/* The arrow points in the direction in which the wind blows; the forecast says from where it comes. */}
            <Icon
              picture="common/backward"
              style={[styles.sign, { transform: [{ rotate: `${(slot.wind?.deg ?? 90) - 90}deg` }] }]}
            />
            <Text kind="small" weight="semibold">
              {slot.wind?.speed ?? "0.0"}
            </Text>
            <Text kind="small">{timeOf(slot)}</Text>
          </Column>
        ))}
      </Strip>
    </Block>
  );
}

/** The width of the names before the columns about rain. */
const NAMES = 180;

/**
 * Stands below NAMES because it reads that constant while the module loads; Rain reads it only
 * when drawn. Both must use the same width, or the strip would start beside the wanted column.
 */
const styles = StyleSheet.create({
  sky: { width: 32, height: 32 },
  sign: { width: 26, height: 26 },
  names: { width: NAMES, gap: 8, paddingVertical: 4, paddingLeft: 11 },
  name: { fontSize: 13, lineHeight: 19 },
  summary: { paddingHorizontal: 20 },
});
