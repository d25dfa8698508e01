import { translateDefault } from "@/i18n";
import { loadable } from "@/ui/loadable";
import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Parking: undefined;
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  [
    "Parking",
    screen(async () => ({ default: (await load()).Parking })),
    translateDefault("menu", "transport")[4],
  ],
];

export const ParkingPlaces = loadable(async () => ({ default: (await load()).ParkingPlaces }));
