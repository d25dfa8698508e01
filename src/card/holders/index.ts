import { translateDefault } from "@/i18n";
import type { Id } from "@/services/values";
import { loadable } from "@/ui/loadable";
import { type RouteRow, screen } from "@/ui/route";

declare module "@/services/routes" {
  interface Routes {
    CardSubmitRequest: {
      /** The way out leads to the dashboard, not to the cards. */
      from_main?: 1;
      /** The card is for the member of the household that `person_id` names. Without it that says nothing. */
      third_person?: 0 | 1;
      person_id?: Id;
      renew?: 1;
    };
    CardSubmitPerson: undefined;
    PITSubmit: { person_id?: Id };
    CardSubmitV2: { person_id?: Id; third_person?: 0 | 1 };
  }
}

const form = (name: keyof typeof import("./forms")) =>
  screen(async () => ({ default: (await import("./forms"))[name] }));

export const routes: readonly RouteRow[] = [
  ["CardSubmitRequest", form("CardSubmitRequest"), translateDefault("submit_request", "cards")],
  ["CardSubmitPerson", form("CardSubmitPerson"), -1],
  ["PITSubmit", form("PITSubmit"), translateDefault("pit_submitter.screen", "cards")],
  ["CardSubmitV2", form("CardSubmitV2"), -1],
];

export { CardClock } from "./card-clock";
export { cardStateText } from "./card-state";
export { type PitRequestStatus, useTaxStatus } from "./taxes/status";
export { useTime } from "./use-time";

const load = () => import("./screens");

/** The family, as a tab of the card's section. */
export const FamilyTab = loadable(async () => ({ default: (await load()).FamilyTab }));
