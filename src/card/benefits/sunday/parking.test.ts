import { expect, test } from "vitest";
import { activePlate, canSkipIntro, conditionsOf, type Parking, periodOf } from "./parking";

const plate = (is_active: string) => ({ is_active });
const parking = (can_add_plate: string, plates: Parking["plates"], status?: string): Parking => ({
  countries: [],
  info: { possible_start_date: "2026-12-20", max_end_date: "2027-12-20", can_add_plate },
  plates,
  tax: { status },
});
const holder = { firstname: "Anna", card_info: { card_state: 4 } };
const applicant = { firstname: "Anna", card_info: { card_state: 2 } };

test.each([
  ["may register the first plate", holder, parking("1", [], "verified"), "", "card taxes"],
  ["must wait", holder, parking("0", [plate("0")], "verified"), "knows", "card taxes"],
  ["has a plate, and no longer pays here", holder, parking("1", [plate("1")], "rejected"), "knows", "card"],
  ["must wait, and no longer has a card", applicant, parking("0", [plate("0")], "verified"), "", ""],
])("a resident who %s", (_, person, parking, start, conditions) => {
  const { hasCard, paysTaxes } = conditionsOf(person, parking);
  expect(canSkipIntro(person, parking) ? "knows" : "").toBe(start);
  expect([hasCard && "card", paysTaxes && "taxes"].filter(Boolean).join(" ")).toBe(conditions);
});

test("of two active plates the later one counts, and its period is in the city's time", () => {
  const [first, second] = [
    plate("1"),
    { ...plate("1"), start_date: "2026-12-20", end_date: "2026-12-31 23:00:00" },
  ];
  expect(activePlate(parking("0", [first, second, plate("0")]))).toBe(second);
  expect(periodOf(second)).toBe("20.12.2026 - 31.12.2026");
  expect(periodOf({ ...second, end_date: null })).toBe("20.12.2026 - ---");
});
