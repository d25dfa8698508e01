import type { CardState } from "@/common";
import { getCardStateById } from "@/services/display";
import { type Id, isSameId } from "@/services/values";
import type { FamilyMember } from "./member";

const SUBMITTED = 1;
export const ISSUED = 4;
export const ENDED = 6;

export type Card = Pick<FamilyMember, "card_info" | "last_card_state" | "can_renew" | "renew_in_progress">;

const currentState = ({ card_info }: Card) => card_info?.card_state ?? 0;
const lastState = ({ last_card_state }: Card) => last_card_state ?? 0;

export const hasRequestedCard = (member: Card) => (currentState(member) || lastState(member)) > 0;

/** The state of the card, or else of the last request. It may be one that the app doesn't know yet. */
export function shownState(member: Card): CardState {
  const id = currentState(member) || lastState(member);
  const state = getCardStateById(id);
  const sent = "unknown" in state && member.card_info?.card_state_name;
  // An unknown one keeps its number: under 0, the city's texts have "no request".
  return { ...state, id, name: sent || state.name };
}

export const isRenewalOffered = ({ can_renew, renew_in_progress }: Card) =>
  Boolean(can_renew && !renew_in_progress);

/**
 * The button's text for cancelling the last request, which may be a newer one than that of the card in use;
 * `undefined` if there is nothing to cancel.
 */
export function cancelLabel(member: Card): string | undefined {
  const last = isOnlyRequest(member) ? SUBMITTED : lastState(member);
  if (last < SUBMITTED || last > ISSUED) return;
  const { cancel } = getCardStateById(last);
  return cancel.charAt(0) + cancel.slice(1).toLowerCase();
}

/** The city has a request for a card, and hasn't decided yet. */
export const isRequestUnderWay = (member: Card) =>
  lastState(member) === SUBMITTED || Boolean(member.renew_in_progress);

/** A card was requested, and hasn't been handed out yet. */
export const isCardOnItsWay = (member: Card) =>
  isRequestUnderWay(member) || (lastState(member) > SUBMITTED && lastState(member) < ISSUED);

/** What would be cancelled is a request, not a card: the next one may be on its way while the one in use stays valid. */
export const isOnlyRequest = (member: Card) =>
  isRequestUnderWay(member) || (currentState(member) === ISSUED && isCardOnItsWay(member));

/** What changes in a record when a card is requested. It shows until the city sends the record anew. */
export const withRequest = (member: Card) => ({
  can_renew: false,
  last_any_state_card_state: SUBMITTED,
  ...(currentState(member) === ISSUED
    ? { renew_in_progress: true }
    : { last_card_state: SUBMITTED, card_info: { card_state: SUBMITTED } }),
});

/** What changes in a record when this request is cancelled. A card that was issued for it becomes void. */
export const withoutRequest = (member: Card, request: Id | undefined) => ({
  last_card_state: ENDED,
  renew_in_progress: false,
  ...(isSameId(member.card_info?.id, request) && {
    last_any_state_card_state: ENDED,
    card_info: { ...member.card_info, card_state: ENDED },
  }),
});

/** What has to show when the card is checked. */
export function validityOf(member: Card) {
  const state = currentState(member);
  const isIssued = state === ISSUED;
  return {
    number: isIssued ? member.card_info?.card_id : undefined,
    isEnding: isIssued && Boolean(member.can_renew),
    hasEnded: !state && lastState(member) === ENDED && Boolean(member.can_renew),
  };
}
