import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";

const title = translateDefault("title", "fillings");
const reports = screen(() => import("./Fillings"));

export const routes: readonly RouteRow[] = [
  ["Fillings", reports, -1],
  ["FillingsAdd", screen(() => import("./FillingsAdd")), `${title} - Add`],
  ["FillingsMap", reports, -1],
  ["FillingsView", screen(() => import("./FillingsView")), `${title} - Filling`],
  ["TestMapMarkers", placeholder],
];
