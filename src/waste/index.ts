import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    /** `page` is one of the numbers in `pages.ts`, or -1 for all of them at a glance. */
    Wastes: { page?: number; page_set_time?: number };
  }
}

export const routes: readonly RouteRow[] = [["Wastes", screen(() => import("./Wastes")), -1]];
