import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    Parking: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  Parking: [part("Parking"), translateDefault("menu", "transport")[4]],
} satisfies RouteTable;

export const ParkingPlaces = part("ParkingPlaces");
