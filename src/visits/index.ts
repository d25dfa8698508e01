import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
  }
}

const part = partsOf(() => import("./screens"));

export const routes = { Reservation: [part("Reservation"), -1] } satisfies RouteTable;
