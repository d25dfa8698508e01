import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    CardSubmitRequest: { from_main?: 1; person_id?: Id; renew?: 1 };
    CardSubmitPerson: undefined;
    PITSubmit: undefined;
    CardSubmitV2: undefined;
  }
}

export const routes: readonly RouteRow[] = [
  ["CardSubmitRequest", placeholder, translateDefault("submit_request", "cards")],
  ["CardSubmitPerson", placeholder, -1],
  ["PITSubmit", placeholder, -1],
  ["CardSubmitV2", placeholder, -1],
];

export { CardClock } from "./card-clock";
export { cardStateText } from "./card-state";
