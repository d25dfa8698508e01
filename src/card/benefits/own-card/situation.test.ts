import { expect, test } from "vitest";
import { type PersonRecord, readPerson } from "@/services/session";
import { situationOf } from "./situation";

const state = (card_state: number) => ({ card_info: { card_state } });

test.each<[string, object, string]>([
  ["a card that is issued", state(4), "card"],
  ["one that will soon end", { ...state(4), can_renew: "1" }, "card, loosing_therm, apply"],
  [
    "one after which a new one comes",
    { ...state(4), can_renew: 1, renew_in_progress: "1" },
    "card, loosing_therm",
  ],
  ["one that has ended", { can_renew: 1, has_any_active_cards: "0" }, "lost_therm, apply"],
  [
    "one that has ended, after which a new one comes",
    { can_renew: 1, renew_in_progress: 1, last_any_state_card_state: 1 },
    "",
  ],
  [
    "one that has ended, after which a new one is being made",
    { can_renew: 1, last_any_state_card_state: 2 },
    "",
  ],
  ["an old one beside another that is good", { can_renew: 1, has_any_active_cards: "1" }, "apply"],
  ["a request that is on its way", state(1), ""],
  ["a request that was refused just now", state(5), ""],
  ["a request that was refused before", { last_any_state_card_state: 5 }, "apply"],
  ["a card made ready before", { ...state(0), last_any_state_card_state: 3 }, ""],
  ["nothing yet", {}, "apply"],
])("a resident with %s", (_, person, expected) => {
  const { hasCard, notice, canApply } = situationOf(
    readPerson({ person: { firstname: "Anna", ...person } }, []) as PersonRecord,
  );
  expect([hasCard && "card", notice, canApply && "apply"].filter(Boolean).join(", ")).toBe(expected);
});
