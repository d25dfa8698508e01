import { partsOf } from "@/ui/screen/parts-of";
import type { RouteTable } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
  }
}

const part = partsOf(() => import("./screens"));

export const routes = { Reservation: [part("Reservation"), -1] } satisfies RouteTable;
