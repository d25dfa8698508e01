import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Fillings", placeholder, -1],
  ["FillingsAdd", placeholder, `${translateDefault("title", "fillings")} - Add`],
  ["FillingsMap", placeholder, -1],
  ["FillingsView", placeholder, `${translateDefault("title", "fillings")} - Filling`],
  ["TestMapMarkers", placeholder],
];
