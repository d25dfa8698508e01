import { DateTime } from "luxon";
import type { ImageSourcePropType } from "react-native";
import { isYes } from "@/services/values";

/** One hour, or one part of a day. Temperatures are in kelvin, speeds in km/h. */
export interface WeatherSlot {
  /** Local time: 2024-05-10 14:00:00. */
  dt_txt: string;
  /** 1 on the slot of the current time. */
  firstToday?: number | string;
  main: { temp: Measured; humidity: Measured; pressure: Measured };
  wind: { speed: Measured; deg: Measured };
  weather: { icon?: string | null }[];
  /** Millimetres. */
  rain?: { "3h": number } | null;
  iconSvg?: ImageSourcePropType;
}

/** The forecast may lack any of these values. */
export type Measured = number | null | undefined;

interface DayInShort {
  /** The title, in Polish. */
  weather?: string;
  /** Degrees Celsius, as all temperatures of a day. */
  temperature_max: Measured;
  temperature_min: Measured;
  humidity: Measured;
  pressure: Measured;
  wind: Measured;
  wind_deg: Measured;
  uv?: { value: Measured } | null;
  /** 04:32 */
  sunrise?: string | null;
  sunset?: string | null;
}

/** Today or tomorrow. */
export interface DayWeather extends DayInShort {
  temperature: Measured;
  by_hours_first_day: WeatherSlot[];
  by_hours_first_8?: WeatherSlot[];
  /** A picture of the weather outside that the city has chosen itself. */
  fs?: ImageSourcePropType;
  /** The position of the current slot in `by_hours_first_day`, as the app has found it. */
  firstToday?: number;
}

/** A row of the five-day list. */
export interface DaySummary extends DayInShort {
  date?: string;
  icon?: string;
  by_hours?: WeatherSlot[];
  iconSvg?: ImageSourcePropType;
}

/** Whole degrees Celsius. It subtracts hundredths, since 275.65 - 273.15 isn't exactly 2.5, and turns -0 into 0. */
export const celsius = (kelvin: number) => Math.round((Math.round(kelvin * 100) - 27_315) / 100) + 0;

interface AirStation {
  station: string;
  /** In percent of the norm. */
  percent: number;
  state: string;
  color: string;
  color_day: string;
  "PM10.val": number;
  "PM25.val": number;
  carriage: boolean | number;
  rover: boolean | number;
  run: boolean | number;
}

export interface AirBlock {
  stations: AirStation[] | Record<string, AirStation>;
}

interface Day {
  weather: DayWeather;
  air?: AirBlock;
}

export interface WeatherForecast {
  today: Day;
  tomorrow: Day;
  "5days"?: DaySummary[] | null;
}

/**
 * The position of the current slot: the one that the server marks, else that of the current hour, else the first one.
 * Undefined if the forecast lacks a part without which it can't be shown.
 */
export function findCurrentSlot(forecast: WeatherForecast, now: Date): number | undefined {
  try {
    return currentSlot(forecast, now);
  } catch {
    return undefined;
  }
}

function currentSlot({ today, tomorrow, "5days": days }: WeatherForecast, now: Date): number | undefined {
  const hours = today.weather?.by_hours_first_day ?? [];
  const slots = [
    hours,
    tomorrow?.weather?.by_hours_first_day ?? [],
    ...(days ?? []).map((day) => day.by_hours ?? []),
  ];
  if (!tomorrow?.weather || !slots.flat().every(({ weather }) => weather?.length)) return;

  const hour = DateTime.fromJSDate(now).toFormat("HH:00:00");
  const marked = hours.findIndex(({ firstToday }) => isYes(firstToday));
  const current = marked >= 0 ? marked : hours.findIndex(({ dt_txt }) => dt_txt?.includes(hour));
  const slot = hours[Math.max(0, current)];
  return slot?.main && slot.wind && slot.dt_txt && slot.weather[0]?.icon ? hours.indexOf(slot) : undefined;
}
