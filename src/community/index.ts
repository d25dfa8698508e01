import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    VUV: undefined;
    MorvikWspiera: undefined;
    Quiz: { quiz_id: Id };
  }
}

export const routes: readonly RouteRow[] = [
  ["VUV", placeholder, translateDefault("title", "eto")],
  ["MorvikWspiera", placeholder, translateDefault("title", "wspiera")],
  ["Quiz", placeholder],
];

export { QuizWidget } from "./QuizWidget";
