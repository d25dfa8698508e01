import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";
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
const part = partsOf(() => import("./screens"));

export const routes = {
  Fillings: [part("Fillings"), -1],
  FillingsAdd: [part("FillingsAdd"), `${title} - Add`],
  FillingsMap: [part("FillingsMap"), -1],
  FillingsView: [part("FillingsView"), `${title} - Filling`],
  TestMapMarkers: [part("TestMapMarkers")],
} satisfies RouteTable;
