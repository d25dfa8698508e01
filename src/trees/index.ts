import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    /** `mode` is "map", "add", "list" or "faq". */
    PlantTree: { mode?: string; mode_set_time?: number };
    PlantTreeItemView: { id: Id };
    PlantTreeAgreementsWrapper: undefined;
  }
}

const load = () => import("./screens");

export const routes: readonly RouteRow[] = [
  [
    "PlantTree",
    screen(async () => ({ default: (await load()).PlantTree })),
    translateDefault("title", "trees"),
  ],
  ["PlantTreeItemView", screen(async () => ({ default: (await load()).PlantTreeItemView }))],
  [
    "PlantTreeAgreementsWrapper",
    screen(async () => ({ default: (await load()).PlantTreeAgreementsWrapper })),
  ],
];
