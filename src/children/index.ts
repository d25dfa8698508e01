import { placeholder, type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
    Children: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Reservation", screen(() => import("./visits/Reservation")), -1],
  ["Children", placeholder, -1],
];
