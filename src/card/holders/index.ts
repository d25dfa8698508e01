import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { loadable } from "@/ui/loadable";
import { placeholder, type RouteRow } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    /** `third_person` is 1 for somebody else of the family. */
    CardSubmitRequest: { from_main?: 1; third_person?: 0 | 1; person_id?: Id; renew?: 1 };
    CardSubmitPerson: undefined;
    PITSubmit: { person_id: Id };
    CardSubmitV2: { person_id: Id; third_person?: 0 | 1 };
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

const load = () => import("./screens");

/** The family, as a tab of the card's section. */
export const FamilyTab = loadable(async () => ({ default: (await load()).FamilyTab }));
