import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    /** `page` is one of the numbers in `pages.ts`, or -1 for the grid of all pages. */
    Wastes: { page?: number; page_set_time?: number };
  }
}

export const routes: readonly RouteRow[] = [["Wastes", loadable(() => import("./Wastes")), -1]];
