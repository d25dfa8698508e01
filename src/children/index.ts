import { loadable } from "@/ui/loadable";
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

export { ActionTiles } from "./kindergarten/action-tiles";
export { nameOf, type PageName, pageIcons, pagesOf } from "./kindergarten/child";
export { PersonRow } from "./kindergarten/person-row";
/** A page on a child in kindergarten, for other places where one is shown. */
export const KindergartenPage = loadable(async () => ({ default: (await load()).KindergartenPage }));
