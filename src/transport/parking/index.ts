import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Parking: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["Parking", placeholder, translateDefault("menu", "transport")[4]],
];
