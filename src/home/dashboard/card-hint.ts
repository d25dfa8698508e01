import { isCardOnItsWay } from "@/card/holders";
import type { PersonRecord } from "@/services/session";

export type CardHint = "new" | "renewal" | { state: number };

const ISSUED = 4;
/** The states without a running application: there was none, it was rejected, or the card was cancelled. */
const OVER = [0, 5, 6];

/** What the dashboard says about the resident's card: apply for one, renew it, or how far the application is. */
export function cardHint(person: PersonRecord | false | undefined): CardHint | undefined {
  if (!person) return;
  if (person.can_renew && person.has_any_active_cards) return;
  if (person.can_renew && !isCardOnItsWay(person)) return "renewal";
  const own = person.card_info?.card_state ?? 0;
  const state = person.renew_in_progress || !own ? (person.last_any_state_card_state ?? 0) : own;
  if (!OVER.includes(state)) return state === ISSUED ? undefined : { state };
  return own ? undefined : "new";
}
