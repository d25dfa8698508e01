import { placeholder, type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Reservation", screen(() => import("./visits/Reservation")), -1],
  ["Children", placeholder, -1],
];
