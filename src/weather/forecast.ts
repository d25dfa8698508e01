import { DateTime } from "luxon";
import type { Question } from "@/services/answers";
import { api } from "@/services/api";
import { byKey, filled, flag, from, list, number, type Read, record, text } from "@/services/replies";
import { getWeatherTitle } from "./codes";

/** One hour, or one part of a day. Temperatures are in kelvin, speeds in km/h. */
const slot = record(
  {
    /** Local time: 2024-05-10 14:00:00. */
    dt_txt: filled,
  },
  {
    /** On the slot of the current time. */
    firstToday: flag,
    main: record({}, { temp: number, humidity: number, pressure: number }),
    wind: record({}, { speed: number, deg: number }),
    weather: list(record({}, { icon: text })),
    /** Millimetres. */
    rain: record({}, { "3h": number }),
  },
);
export interface WeatherSlot extends Read<typeof slot> {}

export const codeOf = ({ weather: [sky] }: WeatherSlot) => sky?.icon;

/** Degrees Celsius, and speeds in km/h. */
const inShort = {
  /** The title, in Polish. */
  weather: text,
  temperature_max: number,
  temperature_min: number,
  humidity: number,
  pressure: number,
  wind: number,
  wind_deg: number,
  uv: record({}, { value: number }),
  /** 04:32 */
  sunrise: text,
  sunset: text,
};

/** A row of the five-day list. */
const daySummary = record({}, { ...inShort, date: text, icon: text, by_hours: list(slot) });
export interface DaySummary extends Read<typeof daySummary> {}

/** Today or tomorrow. */
const dayWeather = record(
  {},
  {
    ...inShort,
    temperature: number,
    by_hours_first_day: list(slot),
    by_hours_first_8: list(slot),
    /** A picture of the weather outside that the city has chosen itself. */
    fs: record({ uri: filled }),
  },
);
export interface DayWeather extends Read<typeof dayWeather> {
  /** The position of the current slot in `by_hours_first_day`. */
  firstToday?: number;
}

/** How clean the air is. */
export const airFields = {
  /** In Polish. */
  state: text,
  /** The colour of the state's name, by night and by day. */
  color: text,
  color_day: text,
  /** In percent of the norm. */
  percent: number,
  /** What the city advises. */
  carriage: flag,
  rover: flag,
  run: flag,
};

const airStation = record({ station: filled }, { ...airFields, "PM10.val": number, "PM25.val": number });
const stations = byKey(airStation);

const air = record(
  {},
  {
    /** Sent as a list, or by their names. */
    stations: (sent: unknown, faults: string[]) => Object.values(stations(sent, faults)),
  },
);
export interface AirBlock extends Read<typeof air> {}

const day = record({ weather: dayWeather }, { air });

/** The forecast. Without an hour of today, there is none. */
export const forecast = from(
  record({ today: day, tomorrow: day }, { "5days": list(daySummary) }),
  ({ today, tomorrow, "5days": days }) => {
    const hours = today.weather.by_hours_first_day;
    const firstToday = currentIn(hours);
    const current = hours[firstToday];
    if (!current) return;
    const code = codeOf(current);
    const title = code?.startsWith("yr") ? getWeatherTitle(code) : today.weather.weather;
    const weather: DayWeather = { ...today.weather, weather: title, firstToday };
    return { today: { ...today, weather }, tomorrow, days };
  },
);
export interface Forecast extends Read<typeof forecast> {}

export const forecastQuestion = {
  queryKey: ["forecast"],
  // Screens say themselves that it is missing, so no question is needed. After one lost answer it is asked for again.
  ask: (options) => api.weather.get({ ...options, isQuiet: true, once: false }),
  read: forecast,
  alerts: ["WEATHER_NETWORK_FAILED_ERROR", "WEATHER_NETWORK_FAILED_ERROR"],
} satisfies Question<unknown, Forecast> & { queryKey: string[] };

/** The position of the slot that the city marks, else that of the current hour, else the first one. */
function currentIn(hours: readonly WeatherSlot[]): number {
  const marked = hours.findIndex(({ firstToday }) => firstToday);
  const hour = DateTime.now().toFormat("HH:00:00");
  return Math.max(0, marked >= 0 ? marked : hours.findIndex(({ dt_txt }) => dt_txt.includes(hour)));
}

/** Whole degrees Celsius. It subtracts hundredths, since 275.65 - 273.15 isn't exactly 2.5, and turns -0 into 0. */
export const celsius = (kelvin: number) => Math.round((Math.round(kelvin * 100) - 27_315) / 100) + 0;
