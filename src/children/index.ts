import { partsOf } from "@/ui/screen/parts-of";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Children: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes: readonly RouteRow[] = [["Children", part("Children"), -1]];

export { ActionTiles } from "./action-tiles";
export { nameOf, type PageName, pageIcons, pagesOf } from "./child";
export { PersonRow } from "./person-row";
/** A page about a child in kindergarten, for screens of other features. */
export const KindergartenPage = part("KindergartenPage");
