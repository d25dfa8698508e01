import { translateDefault } from "@/i18n";
import { type RouteRow, screen } from "@/ui/route";
import type { AirNotification } from "./air/reading";
import type { BathingSite } from "./bathing/site";
import type { Tab } from "./tabs";

declare module "@/services/routes" {
  interface Routes {
    Pool: { pool: BathingSite };
    Weather: { mode?: Tab };
    WeatherAirNotification: { airNotification?: AirNotification };
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  ["Pool", screen(async () => ({ default: (await load()).Pool }))],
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
