import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    VUV: undefined;
    MorvikWspiera: undefined;
    Quiz: { quiz_id: Id };
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  VUV: [part("VUV"), translateDefault("title", "eto")],
  MorvikWspiera: [part("MorvikWspiera"), translateDefault("title", "wspiera")],
  Quiz: [part("Quiz")],
} satisfies RouteTable;

export { QuizWidget } from "./quiz/QuizWidget";
