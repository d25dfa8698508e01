import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import type { SectionParameters } from "@/ui/section";

declare module "@/services/routes" {
  interface Routes {
    /** The numbers of the pages are in `pages.ts`. */
    Wastes: SectionParameters;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = { Wastes: [part("Wastes"), -1] } satisfies RouteTable;
