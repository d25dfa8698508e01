import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { type RouteRow, screen } from "@/ui/route";
import type { ReportsTab } from "./Fillings";

declare module "@/services/routes" {
  interface Routes {
    Fillings: { mode?: ReportsTab; mode_set_time?: number };
    FillingsAdd: undefined;
    FillingsMap: undefined;
    FillingsView: { id: Id };
    TestMapMarkers: undefined;
  }
}

const title = translateDefault("title", "fillings");
const reports = screen(() => import("./Fillings"));

export const routes: readonly RouteRow[] = [
  ["Fillings", reports, -1],
  ["FillingsAdd", screen(() => import("./FillingsAdd")), `${title} - Add`],
  ["FillingsMap", reports, -1],
  ["FillingsView", screen(() => import("./FillingsView")), `${title} - Filling`],
  ["TestMapMarkers", screen(() => import("./TestMapMarkers"))],
];
