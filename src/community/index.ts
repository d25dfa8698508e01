import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    VUV: undefined;
    MorvikWspiera: undefined;
    Quiz: { quiz_id: Id };
  }
}

export const routes: readonly RouteRow[] = [
  ["VUV", screen(() => import("./notices/VUV")), translateDefault("title", "eto")],
  ["MorvikWspiera", screen(() => import("./support/MorvikWspiera")), translateDefault("title", "wspiera")],
  ["Quiz", screen(() => import("./quiz/Quiz"))],
];

export { QuizWidget } from "./quiz/QuizWidget";
