import { translateDefault } from "@/i18n";
import { partsOf } from "@/ui/screen/parts-of";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Parking: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [
  ["Parking", part("Parking"), translateDefault("menu", "transport")[4]],
];

export const ParkingPlaces = part("ParkingPlaces");
