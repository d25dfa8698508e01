import { type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [["TextReader", screen(() => import("./TextReader"))]];
