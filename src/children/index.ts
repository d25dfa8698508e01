import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Reservation", placeholder, -1],
  ["Children", placeholder, -1],
];
