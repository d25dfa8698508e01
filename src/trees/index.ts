import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["PlantTree", placeholder, translateDefault("title", "trees")],
  ["PlantTreeItemView", placeholder],
  ["PlantTreeAgreementsWrapper", placeholder],
];
