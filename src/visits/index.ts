import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
  }
}

export const routes: readonly RouteRow[] = [["Reservation", loadable(() => import("./Reservation")), -1]];
