import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Fillings", placeholder, -1],
  ["FillingsAdd", screen(() => import("./FillingsAdd")), `${translateDefault("title", "fillings")} - Add`],
  ["FillingsMap", placeholder, -1],
  ["FillingsView", placeholder, `${translateDefault("title", "fillings")} - Filling`],
  ["TestMapMarkers", placeholder],
];
