import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
import type { SectionParameters } from "@/ui/section";

declare module "@/services/routes" {
  interface Routes {
    Transport: SectionParameters;
  }
}

export const routes: readonly RouteRow[] = [["Transport", loadable(() => import("./Transport")), -1]];
