import { translateDefault } from "@/i18n";
import { loadable } from "@/ui/loadable";
import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Parking: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Parking", screen(() => import("./Parking")), translateDefault("menu", "transport")[4]],
];

export const ParkingPlaces = loadable(() => import("./parking-places"));
