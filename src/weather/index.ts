import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Pool: undefined;
    Weather: { mode?: "today" };
    WeatherAirNotification: { airNotification?: unknown };
  }
}

export const routes: readonly RouteRow[] = [
  ["Pool", placeholder],
  ["Weather", placeholder, translateDefault("title", "weather")],
  ["WeatherAirNotification", placeholder],
];

export { getWeatherIconPngAuto } from "./codes";
export type { DayWeather, WeatherSlot } from "./forecast";
export { feelTemp, WeatherTools } from "./tools";
