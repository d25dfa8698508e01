import { type RouteRow, screen } from "@/ui/route";
import type { TextReaderParameters } from "./TextReader";

declare module "@/services/routes" {
  interface Routes {
    TextReader: TextReaderParameters;
  }
}

export const routes: readonly RouteRow[] = [["TextReader", screen(() => import("./TextReader"))]];
