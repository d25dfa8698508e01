import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [["TextReader", placeholder]];
