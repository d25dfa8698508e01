import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import type { Id } from "@/services/values";
import { partsOf } from "@/ui/screen/parts-of";

declare module "@/services/routes" {
  interface Routes {
    CardSubmitRequest: {
      /** The way out leads to the home screen, not to the cards. */
      from_main?: 1;
      /** The card is for the member of the household in `person_id`. Without it, `person_id` has no effect. */
      third_person?: 0 | 1;
      person_id?: Id;
      renew?: 1;
    };
    CardSubmitPerson: undefined;
    PITSubmit: { person_id?: Id };
    CardSubmitV2: { person_id?: Id; third_person?: 0 | 1 };
  }
}

const part = partsOf(() => import("./screens"));

export const routes = {
  CardSubmitRequest: [part("CardSubmitRequest"), translateDefault("submit_request", "cards")],
  CardSubmitPerson: [part("CardSubmitPerson"), -1],
  PITSubmit: [part("PITSubmit"), translateDefault("pit_submitter.screen", "cards")],
  CardSubmitV2: [part("CardSubmitV2"), -1],
} satisfies RouteTable;

export { CardClock } from "./card-clock";
export { cardStateText } from "./card-state";
export { hasRequestedCard, isCardOnItsWay } from "./family/card";
export { CardStatus } from "./family/card-status";
export { HolderName } from "./holder-name";
export { type PitRequestStatus, useTaxStatus } from "./taxes/status";

/** The tab "family" of the card's section. */
export const FamilyTab = part("FamilyTab");
