import { loadable } from "@/ui/loadable";
import type { RouteRow } from "@/ui/route";
import type { TextReaderParameters } from "./TextReader";

declare module "@/services/routes" {
  interface Routes {
    TextReader: TextReaderParameters;
  }
}

export const routes: readonly RouteRow[] = [["TextReader", loadable(() => import("./TextReader"))]];
