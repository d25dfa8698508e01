import { pictures } from "@assets/pictures";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import { Spinner } from "@/ui/answer/busy";
import { Pressable } from "@/ui/button/pressable";
import { CachedSvgImage } from "@/ui/icon";
import { TileGround } from "@/ui/picture/tile-ground";
import { Text } from "@/ui/text";
import { ForecastPart, feelTemp } from "@/weather";
import { SectionHeader } from "./section-header";
import { MARGIN } from "./tile-row";
import { type CurrentWeather, currentWeather } from "./weather";

/** The current weather. */
export function WeatherTile({ navigation }: { navigation?: Navigation }) {
  const { t } = useLang("main");
  return (
    <View>
      <SectionHeader text={t.text("weather")} />
      <ForecastPart
        of={({ today }) => currentWeather(today.weather)}
        skeleton={<Tile label={t.text("weather")} aria-busy disabled />}
      >
        {(weather) => (
          <Tile
            weather={weather}
            label={`${t.text("weather")}: ${spoken(weather, t.in("weather"))}`}
            onPress={() => navigation?.navigate("Weather", { mode: "today" })}
          />
        )}
      </ForecastPart>
    </View>
  );
}

interface TileProps extends ComponentProps<typeof Pressable> {
  label: string;
  /** Undefined while it is loading. */
  weather?: CurrentWeather;
}

function Tile({ label, weather, ...pressable }: TileProps) {
  const { theme } = useCurrentTheme();
  const isDay = theme === "day";
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressable}
      style={[
        styles.tile,
        { backgroundColor: isDay ? "#ffffff" : "#2c2f48" },
        getElevationShadowStyle(4, 0.2),
      ]}
    >
      <TileGround
        picture={pictures[isDay ? "dashboard/weather-day" : "dashboard/weather-night"]}
        style={styles.ground}
      >
        {weather ? <Now weather={weather} /> : <Spinner style={styles.wait} />}
      </TileGround>
    </Pressable>
  );
}

const spoken = ({ sky, temperature, wind, humidity }: CurrentWeather, t: Translator<"weather">) =>
  [
    t.word("weathers", sky),
    `${temperature}°C`,
    `${t.text("feel")}: ${feelTemp(temperature, wind)}°C`,
    humidity && `${t.text("humidity")}: ${humidity}`,
  ]
    .filter(Boolean)
    .join(", ");

function Now({ weather }: { weather: CurrentWeather }) {
  const { theme } = useCurrentTheme();
  const { t } = useLang("weather");
  const { temperature, wind, humidity, iconSvg } = weather;
  const felt = feelTemp(temperature, wind);
  const icon = Common.scaleWidth < 360 ? styles.smallIcon : styles.icon;
  return (
    <>
      <CachedSvgImage pngSource={iconSvg ?? pictures["placeholder/tile-day"]} style={icon} />
      <View style={styles.facts}>
        <Text
          weight="semibold"
          style={[styles.temperature, { color: theme === "day" ? "#000000" : "#ffffff" }]}
        >
          {temperature}°C
        </Text>
        <Text colour="light" style={styles.detail}>
          <Text colour="selectableSelected">{t.text("feel")}:</Text> {`${felt}\u00a0°C`}
        </Text>
        {humidity && (
          <Text colour="light" style={styles.detail}>
            <Text colour="selectableSelected">{t.text("humidity")}:</Text> {humidity}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tile: { marginHorizontal: MARGIN, borderRadius: 14 },
  ground: {
    minHeight: 158,
    paddingTop: 14,
    paddingHorizontal: 20,
    // The city along the lower edge stays free.
    paddingBottom: 44,
    gap: 16,
    flexDirection: "row",
    alignItems: "center",
  },
  wait: { flex: 1, height: 93 },
  icon: { width: 100, height: 80 },
  smallIcon: { width: 64, height: 56 },
  facts: { flex: 1 },
  temperature: { fontSize: 36, lineHeight: 44 },
  detail: { fontSize: 16, lineHeight: 23 },
});
