import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";
import type { AirNotification } from "./air/reading";
import type { Tab } from "./tabs";

declare module "@/services/routes" {
  interface Routes {
    Pool: undefined;
    Weather: { mode?: Tab };
    WeatherAirNotification: { airNotification?: AirNotification };
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  ["Pool", placeholder],
  [
    "Weather",
    screen(async () => ({ default: (await load()).Weather })),
    translateDefault("title", "weather"),
  ],
  ["WeatherAirNotification", screen(async () => ({ default: (await load()).WeatherAirNotification }))],
];

export { getWeatherIconPngAuto } from "./codes";
export { celsius, type DayWeather, type WeatherSlot } from "./forecast";
export { feelTemp, WeatherTools } from "./tools";
