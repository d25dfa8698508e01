import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    PlantTree: { mode?: string; mode_set_time?: number };
    PlantTreeItemView: undefined;
    PlantTreeAgreementsWrapper: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["PlantTree", placeholder, translateDefault("title", "trees")],
  ["PlantTreeItemView", placeholder],
  ["PlantTreeAgreementsWrapper", placeholder],
];
