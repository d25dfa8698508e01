import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["VUV", placeholder, translateDefault("title", "eto")],
  ["MorvikWspiera", placeholder, translateDefault("title", "wspiera")],
  ["Quiz", placeholder],
];

export { QuizWidget } from "./QuizWidget";
