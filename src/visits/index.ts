import { partsOf } from "@/ui/screen/parts-of";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
  }
}

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [["Reservation", part("Reservation"), -1]];
