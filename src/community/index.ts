import { translateDefault } from "@/i18n";
import { type RouteRow, screen } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["VUV", screen(() => import("./notices/VUV")), translateDefault("title", "eto")],
  ["MorvikWspiera", screen(() => import("./support/MorvikWspiera")), translateDefault("title", "wspiera")],
  ["Quiz", screen(() => import("./quiz/Quiz"))],
];

export { QuizWidget } from "./quiz/QuizWidget";
