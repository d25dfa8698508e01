import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
    Children: undefined;
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  ["Reservation", screen(async () => ({ default: (await load()).Reservation })), -1],
  ["Children", screen(async () => ({ default: (await load()).Children })), -1],
];
