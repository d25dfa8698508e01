import { expect, test } from "vitest";
import { Common } from "@/common";
import { cardStateText } from "./card-state";

test("the state of a card is in the user's language, else in Polish", () => {
  Common.startup_data = { card_states: { 3: "Gotowa", 4: "Wydana" }, card_states_ua: { 3: "", 4: "Видана" } };
  const told = [cardStateText(4, "ua"), cardStateText(3, "ua"), cardStateText("4"), cardStateText(9, "ua")];
  expect(told).toEqual(["Видана", "Gotowa", "Wydana", undefined]);
});
