import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import type { BathingSite } from "./bathing/site";
import type { Tab } from "./tabs";

declare module "@/services/routes" {
  interface Routes {
    Pool: { pool: BathingSite };
    Weather: { mode?: Tab };
    WeatherAirNotification: { airNotification?: object };
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  Pool: [part("Pool")],
  Weather: [part("Weather"), -1],
  WeatherAirNotification: [part("WeatherAirNotification")],
} satisfies RouteTable;

export { getWeatherIconPngAuto } from "./codes";
export { celsius, codeOf, type DayWeather } from "./forecast";
export { ForecastPart } from "./forecast-part";
export { useFreshForecast } from "./queries";
export { feelTemp, useForecastTime, WeatherTools } from "./tools";
