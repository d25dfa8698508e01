import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Transport: { page?: number; page_set_time?: number };
  }
}

export const routes: readonly RouteRow[] = [["Transport", screen(() => import("./Transport")), -1]];
