import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    Children: { set_time: number } | undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = { Children: [part("Children"), -1] } satisfies RouteTable;

export { ActionTiles } from "./action-tiles";
export { nameOf, type PageName, pageIcons, pagesOf } from "./child";
export { PersonRow } from "./person-row";
/** A page about a child in kindergarten, for screens of other features. */
export const KindergartenPage = part("KindergartenPage");
