import type { TextKey } from "@/i18n";
import type { CardInfo, PersonRecord } from "@/services/session";

const NONE = 0;
const ISSUED = 4;
/** Rejected and cancelled: after these a new card can be requested. */
const OVER = [NONE, 5, 6];

export const isIssued = (card: CardInfo | undefined) => card?.card_state === ISSUED;

interface Situation {
  hasCard: boolean;
  /** The card ends soon, or has ended. */
  notice?: TextKey<"cards"> & ("loosing_therm" | "lost_therm");
  canApply: boolean;
}

/** What there is of the resident's card, and whether a card can be requested. */
export function situationOf(person: PersonRecord): Situation {
  const { card_info: card, can_renew: canRenew = false } = person;
  if (isIssued(card))
    return {
      hasCard: true,
      notice: canRenew ? "loosing_therm" : undefined,
      canApply: canRenew && !person.renew_in_progress,
    };
  if (card?.card_state) return { hasCard: false, canApply: false };
  const last = person.last_any_state_card_state ?? NONE;
  const isNextOnItsWay = person.renew_in_progress || (last > NONE && last < ISSUED);
  if (canRenew && !person.has_any_active_cards && !isNextOnItsWay)
    return { hasCard: false, notice: "lost_therm", canApply: true };
  return { hasCard: false, canApply: OVER.includes(last) };
}
