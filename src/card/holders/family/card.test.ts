import { expect, test } from "vitest";
import { cancelLabel, isRenewalOffered, shownState, validityOf } from "./card";
import { type FamilyMember, member } from "./member";

/** As the family has it, from what a server sends. */
const read = (sent: object) => member({ id: 1, ...sent }, []) as FamilyMember;

const at = (card_state: number | string, more = {}) => ({
  card_info: { card_state, card_id: "0001", ...more },
});

test.each([
  // The state of the card and the state of the last request are separate; the latter can be cancelled.
  ["issued", { ...at(4), last_card_state: 4 }, 4, "Unieważnij kartę"],
  ["issued, and another one is asked for", { ...at(4), last_card_state: "1" }, 4, "Anuluj wniosek"],
  ["issued, and being renewed", { ...at(4), last_card_state: 4, renew_in_progress: 1 }, 4, "Anuluj wniosek"],
  ["issued, and another one is being made", { ...at(4), last_card_state: 2 }, 4, "Anuluj wniosek"],
  ["ended, and another one is asked for", { ...at(6), last_card_state: 1 }, 6, "Anuluj wniosek"],
  ["only asked for", { last_card_state: 2 }, 2, "Unieważnij kartę"],
  ["refused", { last_card_state: 5 }, 5, undefined],
  ["nothing", {}, 0, undefined],
] as [string, object, number, string | undefined][])("%s", (_, sent, state, cancel) => {
  expect([shownState(read(sent)).id, cancelLabel(read(sent))]).toEqual([state, cancel]);
});

test("an unknown state is shown with the city's name for it", () => {
  expect(shownState(read(at(9, { card_state_name: "Zawieszona" })))).toMatchObject({
    id: 9,
    name: "Zawieszona",
  });
  expect(shownState(read(at(9)))).toMatchObject({ id: 9, name: "Nieznany" });
});

test.each([
  ["issued", at("4"), { number: "0001", isEnding: false, hasEnded: false }],
  ["ending", { ...at(4), can_renew: "1" }, { number: "0001", isEnding: true, hasEnded: false }],
  ["being made", at(2), { isEnding: false, hasEnded: false }],
  ["ended", { last_card_state: 6, can_renew: 1 }, { isEnding: false, hasEnded: true }],
  ["cancelled for good", { last_card_state: 6, can_renew: "0" }, { isEnding: false, hasEnded: false }],
])("what shows when a card is checked that is %s", (_, sent, validity) => {
  expect(validityOf(read(sent))).toEqual(validity);
});

test("a renewal isn't offered while one is in progress", () => {
  expect(isRenewalOffered(read({ can_renew: "1", renew_in_progress: "0" }))).toBe(true);
  expect(isRenewalOffered(read({ can_renew: 1, renew_in_progress: 1 }))).toBe(false);
});
