import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Parking", placeholder, translateDefault("menu", "transport")[4]],
];
