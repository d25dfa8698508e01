import { type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [["Transport", screen(() => import("./Transport")), -1]];
