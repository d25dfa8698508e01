import { notifyManager } from "@tanstack/react-query";
import { DateTime } from "luxon";
import { useSyncExternalStore } from "react";
import { addDebugText } from "@/common";
import { secureStorage } from "@/platform/storage";
import { answers, fetchAnswer } from "@/services/answers";
import { readReply } from "@/services/replies";
import { getWeatherIconPngAuto, getWeatherTitle, isDayAuto, minutes } from "./codes";
import { type Forecast, forecast, forecastQuestion } from "./forecast";

type SetTheme = (theme: string) => void;

/** In km/h. With less wind than this, cool air feels as cold as it is. */
const BREEZE = 4.8;
const WARM = 25;

/** The temperature that people feel, from degrees Celsius and km/h. */
export function feelTemp(temperature: number, speed = Number.NaN): number {
  const chill = speed ** 0.16;
  const felt = 13.12 + 0.6215 * temperature - 11.37 * chill + 0.3965 * temperature * chill;
  if (Number.isNaN(felt)) return temperature;
  const isCalm = speed < BREEZE && temperature < WARM;
  return Math.round(isCalm ? temperature : felt) || 0;
}

const state = () => answers.getQueryState<Forecast>(forecastQuestion.queryKey);

/** Batched, since the cache also changes while a component that asks for something is drawn. */
const subscribe = (onChange: () => void) =>
  answers.getQueryCache().subscribe(notifyManager.batchCalls(onChange));

/** When the forecast came. */
export const forecastTime = () => state()?.dataUpdatedAt;

/** The same for components outside of screens, which don't ask for the forecast. */
export const useForecastTime = () => useSyncExternalStore(subscribe, forecastTime);

/** The forecast that screens have asked for, and what to make of it, for code outside of components. */
export class WeatherTools {
  feelTemp = feelTemp;
  getWeatherTitle = getWeatherTitle;
  getWeatherIconPngAuto = getWeatherIconPngAuto;
  isDayAuto = isDayAuto;
  getDate = () => new Date();

  /** A forecast is there, and the last request for one didn't fail. */
  get loaded() {
    return state()?.status === "success";
  }
  get loadedTime() {
    return forecastTime();
  }
  get weather() {
    return state()?.data?.today.weather;
  }
  get weatherTomorrow() {
    return state()?.data?.tomorrow.weather;
  }
  get weather5Days() {
    return state()?.data?.days;
  }
  get weatherAir() {
    return state()?.data?.today.air;
  }
  get weatherTomorrowAir() {
    return state()?.data?.tomorrow.air;
  }

  /** Asks for a newer forecast. `onDone` runs only after it has come. */
  async refresh(onDone?: () => void) {
    await fetchAnswer(forecastQuestion).then(onDone, addDebugText);
  }

  /** Takes a forecast as the city sends it. One that lacks a day is dropped. */
  refreshOnResult(data: unknown, onDone?: () => void) {
    const found = readReply({ data, asked: "A forecast" }, forecast);
    if (!found) return;
    answers.setQueryData(forecastQuestion.queryKey, found);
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
