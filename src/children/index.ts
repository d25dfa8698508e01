import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
    Children: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Reservation", placeholder, -1],
  ["Children", placeholder, -1],
];
