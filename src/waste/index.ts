import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [["Wastes", placeholder, -1]];
