import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    Transport: { page?: number; page_set_time?: number };
  }
}

export const routes: readonly RouteRow[] = [["Transport", loadable(() => import("./Transport")), -1]];
