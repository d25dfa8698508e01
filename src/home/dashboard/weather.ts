import type { ImageSourcePropType } from "react-native";
import { isYes } from "@/services/values";
import { type DayWeather, getWeatherIconPngAuto } from "@/weather";

export interface CurrentWeather {
  /** Whole degrees Celsius. */
  temperature: number;
  humidity: number;
  /** In km/h. */
  wind: number;
  iconSvg?: ImageSourcePropType;
}

/** In hundredths, since 275.65 - 273.15 isn't always quite 2.5. */
const celsius = (kelvin: number) => (Math.round(kelvin * 100) - 27_315) / 100;

/** The weather of this hour, from the forecast of today. */
export function currentWeather(weather: DayWeather): CurrentWeather | undefined {
  const slot =
    weather.by_hours_first_8?.find(({ firstToday }) => isYes(firstToday)) ??
    weather.by_hours_first_day?.[weather.firstToday ?? 0];
  if (!slot?.main) return;
  return {
    // Adding 0 takes the minus off a zero.
    temperature: Math.round(celsius(slot.main.temp)) + 0,
    humidity: slot.main.humidity,
    wind: slot.wind?.speed,
    iconSvg: getWeatherIconPngAuto(slot.weather?.[0]?.icon, weather.sunrise, weather.sunset, slot.dt_txt),
  };
}
