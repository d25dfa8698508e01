import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
import type { SectionParameters } from "@/ui/section";

declare module "@/services/routes" {
  interface Routes {
    /** The numbers of the pages are in `pages.ts`. */
    Wastes: SectionParameters;
  }
}

export const routes: readonly RouteRow[] = [["Wastes", loadable(() => import("./Wastes")), -1]];
