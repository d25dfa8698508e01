import { partsOf } from "@/ui/loadable";
import type { RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Reservation: { debugHours?: string };
    Children: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [
  ["Reservation", part("Reservation"), -1],
  ["Children", part("Children"), -1],
];

export { ActionTiles } from "./kindergarten/action-tiles";
export { nameOf, type PageName, pageIcons, pagesOf } from "./kindergarten/child";
export { PersonRow } from "./kindergarten/person-row";
/** A page on a child in kindergarten, for other places where one is shown. */
export const KindergartenPage = part("KindergartenPage");
