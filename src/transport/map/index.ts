import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import type { SectionParameters } from "@/ui/section";

declare module "@/services/routes" {
  interface Routes {
    Transport: SectionParameters;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = { Transport: [part("Transport"), -1] } satisfies RouteTable;
