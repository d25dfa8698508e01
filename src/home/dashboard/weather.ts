import type { ImageSourcePropType } from "react-native";
import { celsius, codeOf, type DayWeather, getWeatherIconPngAuto } from "@/weather";

export interface CurrentWeather {
  /** Whole degrees Celsius. */
  temperature: number;
  /** With its unit, if it was measured. */
  humidity?: string;
  /** In km/h, if it was measured. */
  wind?: number;
  iconSvg?: ImageSourcePropType;
  /** What the icon shows, in Polish. */
  sky?: string;
}

/** The current weather, from today's forecast. */
export function currentWeather(weather: DayWeather): CurrentWeather | undefined {
  const slot =
    weather.by_hours_first_8.find(({ firstToday }) => firstToday) ??
    weather.by_hours_first_day[weather.firstToday ?? 0];
  if (!slot?.main?.temp) return;
  return {
    temperature: celsius(slot.main.temp),
    humidity: slot.main.humidity ? `${slot.main.humidity}%` : undefined,
    wind: slot.wind?.speed,
    sky: weather.weather,
    iconSvg: getWeatherIconPngAuto(codeOf(slot), weather.sunrise, weather.sunset, slot.dt_txt),
  };
}
