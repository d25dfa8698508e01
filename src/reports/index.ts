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
const load = () => import("./screens");
const reports = screen(async () => ({ default: (await load()).Fillings }));

export const routes: readonly RouteRow[] = [
  ["Fillings", reports, -1],
  ["FillingsAdd", screen(async () => ({ default: (await load()).FillingsAdd })), `${title} - Add`],
  ["FillingsMap", reports, -1],
  ["FillingsView", screen(async () => ({ default: (await load()).FillingsView })), `${title} - Filling`],
  ["TestMapMarkers", screen(async () => ({ default: (await load()).TestMapMarkers }))],
];
