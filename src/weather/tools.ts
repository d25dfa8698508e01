import { DateTime } from "luxon";
import { addDebugText, Common } from "@/common";
import type { Translator } from "@/i18n";
import { secureStorage } from "@/platform/storage";
import { api } from "@/services/api";
import { getWeatherIconPngAuto, getWeatherTitle, isDayAuto, minutes } from "./codes";
import {
  type AirBlock,
  type DaySummary,
  type DayWeather,
  findCurrentSlot,
  type Measured,
  type WeatherForecast,
  type WeatherSlot,
} from "./forecast";

const FRESH_FOR = 600_000;

type SetTheme = (theme: string) => void;

/** In km/h. With less wind than this, cool air feels as cold as it is. */
const BREEZE = 4.8;
const WARM = 25;

/** The temperature that people feel, from degrees Celsius and km/h. */
export function feelTemp(temperature: number, wind: Measured): number {
  const speed = wind ?? Number.NaN;
  const chill = speed ** 0.16;
  const felt = 13.12 + 0.6215 * temperature - 11.37 * chill + 0.3965 * temperature * chill;
  if (Number.isNaN(felt)) return temperature;
  const isCalm = speed < BREEZE && temperature < WARM;
  return Math.round(isCalm ? temperature : felt) || 0;
}

/** The forecast that all screens share. It is loaded when a screen asks for it. */
export class WeatherTools {
  loaded = false;
  /** When the forecast was stored. */
  loadedTime?: number;
  weather?: DayWeather;
  weatherTomorrow?: DayWeather;
  weather5Days: DaySummary[] = [];
  weatherAir?: AirBlock;
  weatherTomorrowAir?: AirBlock;
  /** A request is under way. */
  loading = false;
  /** The last request has ended, and there is no forecast at all. */
  missing = false;

  feelTemp = feelTemp;
  getWeatherTitle = getWeatherTitle;
  getWeatherIconPngAuto = getWeatherIconPngAuto;
  isDayAuto = isDayAuto;
  getDate = () => new Date();

  /** Whether the forecast is still good: it is for ten minutes, and at most until the next full hour. */
  get isFresh(): boolean {
    const { loaded, loadedTime = 0 } = this;
    const isSameHour = DateTime.fromMillis(loadedTime).hour === DateTime.now().hour;
    return loaded && Date.now() - loadedTime <= FRESH_FOR && isSameHour;
  }

  /**
   * Loads the forecast. The promise always ends with the request; `onDone` runs only after a new forecast has come. If the
   * screen that asked is no longer in front, a failure shows no message: it asks again when it comes back.
   */
  async refresh(onDone?: () => void, t?: Translator, screen?: string) {
    if (!Common.connected) return Common.tools.logDebug("weather.notConnected");
    this.loading = true;
    this.missing = false;
    try {
      const { data } = await api.weather.get({ isQuiet: true });
      this.refreshOnResult(data, onDone);
    } catch (error) {
      this.loaded = false;
      Common.tools.logDebug(error);
      // Where nothing is there yet, the screen itself says so.
      if (!this.weather || (screen && !Common.isComponentFocused?.[screen])) return;
      Common.setAlert({ alert: t?.text("WEATHER_NETWORK_FAILED_ERROR", "alerts"), whenFocused: screen });
    } finally {
      this.loading = false;
      this.missing = !this.weather;
    }
  }

  refreshOnResult(forecast: WeatherForecast, onDone?: () => void) {
    const firstToday = findCurrentSlot(forecast, this.getDate());
    if (firstToday === undefined) return;
    const { today, tomorrow } = forecast;
    const days = forecast["5days"] ?? [];
    const hours = today.weather.by_hours_first_day;
    const code = hours[firstToday]?.weather[0]?.icon ?? "";
    if (code.startsWith("yr")) today.weather.weather = getWeatherTitle(code);
    for (const day of days) day.iconSvg = getWeatherIconPngAuto(day.icon);
    for (const slots of [hours, tomorrow.weather.by_hours_first_day, ...days.map((day) => day.by_hours)])
      addIcons(slots);

    this.weather = { ...today.weather, firstToday };
    this.weatherTomorrow = tomorrow.weather;
    this.weather5Days = days;
    this.weatherAir = today.air;
    this.weatherTomorrowAir = tomorrow.air;
    this.loaded = true;
    this.loadedTime = Date.now();
    onDone?.();
  }

  /** Changes the theme at sunrise and sunset, if the user has chosen that. */
  async trySetThemeAuto(theme: string, setTheme: SetTheme) {
    const { sunrise, sunset } = this.weather ?? {};
    if (!sunrise || !sunset) return;
    if ((await secureStorage.get("SETTINGS.daylightAuto")) !== "true") return;
    const time = DateTime.fromJSDate(this.getDate()).toFormat("HH:mm");
    const now = minutes(time);
    addDebugText(`actualTime: ${time}`);
    addDebugText(`sunriseTime: ${sunrise}`);
    addDebugText(`sunsetTime: ${sunset}`);
    const isDay = minutes(sunrise) <= now && now <= minutes(sunset);
    if (isDay !== (theme === "day")) setTheme(isDay ? "day" : "night");
  }
}

function addIcons(slots: WeatherSlot[] = []) {
  for (const slot of slots) slot.iconSvg = getWeatherIconPngAuto(slot.weather[0]?.icon);
}
