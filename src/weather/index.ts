import { partsOf } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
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

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [
  ["Pool", part("Pool")],
  ["Weather", part("Weather"), -1],
  ["WeatherAirNotification", part("WeatherAirNotification")],
];

export { getWeatherIconPngAuto } from "./codes";
export { celsius, type DayWeather } from "./forecast";
export { ForecastPart, useFreshForecast } from "./forecast-part";
export { feelTemp, WeatherTools } from "./tools";
