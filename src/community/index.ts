import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { loadable } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";

declare module "@/services/routes" {
  interface Routes {
    VUV: undefined;
    MorvikWspiera: undefined;
    Quiz: { quiz_id: Id };
  }
}

export const routes: readonly RouteRow[] = [
  ["VUV", loadable(() => import("./notices/VUV")), translateDefault("title", "eto")],
  ["MorvikWspiera", loadable(() => import("./support/MorvikWspiera")), translateDefault("title", "wspiera")],
  ["Quiz", loadable(() => import("./quiz/Quiz"))],
];

export { QuizWidget } from "./quiz/QuizWidget";
