import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Pool", placeholder],
  ["Weather", placeholder, translateDefault("title", "weather")],
  ["WeatherAirNotification", placeholder],
];

export type { WeatherSlot } from "./forecast";
export { WeatherTools } from "./tools";
