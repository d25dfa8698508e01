import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    Wastes: { page?: number; page_set_time?: number };
  }
}

export const routes: readonly RouteRow[] = [["Wastes", placeholder, -1]];
