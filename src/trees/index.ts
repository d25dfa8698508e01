import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    /** `mode` is "map", "add", "list" or "faq". */
    PlantTree: { mode?: string; mode_set_time?: number };
    PlantTreeItemView: { id: Id };
    PlantTreeAgreementsWrapper: undefined;
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  PlantTree: [part("PlantTree"), translateDefault("title", "trees")],
  PlantTreeItemView: [part("PlantTreeItemView")],
  PlantTreeAgreementsWrapper: [part("PlantTreeAgreementsWrapper")],
} satisfies RouteTable;
