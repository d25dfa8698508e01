import { DateTime } from "luxon";
import { expect, test } from "vitest";
import { list } from "@/services/replies";
import { dayError } from "./day";
import {
  emptyPickup,
  faultIn,
  getWasteTypesToSubmit,
  type Items,
  type ItemType,
  itemType,
  requestFor,
} from "./pickup";

const types = list(itemType)(
  [
    { id: 5, name: "Opony", allow_custom_amount: 1 },
    { id: 6, name: "Dywan", allow_custom_amount: 0 },
    { id: 7, name: "Inne", allow_custom_input: "1" },
  ],
  [],
) as ItemType[];

test.each<[string, Items, ReturnType<typeof faultIn>]>([
  ["nothing is asked of a carpet", { 6: { isChosen: true } }, undefined],
  ["how many is missing", { 5: { isChosen: true, amount: 0 } }, { id: 5, what: "amount" }],
  ["too many tyres", { 5: { isChosen: true, amount: 9 } }, { id: 5, what: "limit" }],
  ["what exactly is missing", { 7: { isChosen: true, description: " ab " } }, { id: 7, what: "description" }],
  [
    "only the chosen ones count",
    { 5: { amount: 9 }, 7: { isChosen: true, description: "lustro" } },
    undefined,
  ],
])("%s", (_what, items, fault) => {
  expect(faultIn(types, items)).toEqual(fault);
});

test("the request contains only what belongs to its kind", () => {
  const items = { 7: { isChosen: true, description: " lustro " }, 5: { isChosen: true, amount: 8 }, 6: {} };
  const wastes = getWasteTypesToSubmit(types, items);
  expect(wastes).toEqual([
    { waste_id: 5, amount: 8 },
    { waste_id: 7, input: "lustro" },
  ]);
  const pickup = { ...emptyPickup, wastes, place: "Przed bramą", remarks: "Po południu", day: "2030-01-05" };
  const place = { disposal_place_description: "Przed bramą", remarks: "Po południu" };
  expect(requestFor(pickup, [3]).big_waste).toEqual({
    ...place,
    wastes,
    property_up_to_4_units: true,
    disposal_date: "2030-01-05",
  });
  expect(requestFor({ ...pickup, isSmallHouse: false }, []).big_waste).toEqual({
    ...place,
    wastes,
    property_up_to_4_units: false,
  });
  const ash = requestFor({ ...pickup, kind: 2 }, []);
  expect([ash.ash, "big_waste" in ash]).toEqual([place, false]);
});

test.each([
  ["2026-12-23", "WASTES_FUTURE_ONLY_ALLOWED"],
  ["2026-12-19", "WASTES_FUTURE_ONLY_ALLOWED"],
  ["2026-12-25", "WASTES_SATURDAYS_ONLY_ALLOWED"],
  ["2026-12-26", undefined],
])("bulky waste on %s", (day, error) => {
  expect(dayError(day, DateTime.local(2026, 12, 23, 0, 30))).toBe(error);
});
