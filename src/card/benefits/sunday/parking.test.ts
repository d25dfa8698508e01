import { expect, test } from "vitest";
import { activePlate, canSkipIntro, conditionsOf, type Parking, periodOf } from "./parking";

const plate = (is_active: boolean) => ({ is_active });
const parking = (can_add_plate: boolean, plates: Parking["plates"], status?: string): Parking => ({
  countries: [],
  info: { possible_start_date: "2026-12-20", max_end_date: "2027-12-20", can_add_plate },
  plates,
  tax: { status },
});
const holder = { firstname: "Anna", card_info: { card_state: 4 } };
const applicant = { firstname: "Anna", card_info: { card_state: 2 } };

test.each([
  ["may register the first plate", holder, parking(true, [], "verified"), "", "card taxes"],
  ["must wait", holder, parking(false, [plate(false)], "verified"), "knows", "card taxes"],
  ["has a plate, and no longer pays here", holder, parking(true, [plate(true)], "rejected"), "knows", "card"],
  ["must wait, and no longer has a card", applicant, parking(false, [plate(false)], "verified"), "", ""],
])("a resident who %s", (_, person, parking, start, conditions) => {
  const { hasCard, paysTaxes } = conditionsOf(person, parking);
  expect(canSkipIntro(person, parking) ? "knows" : "").toBe(start);
  expect([hasCard && "card", paysTaxes && "taxes"].filter(Boolean).join(" ")).toBe(conditions);
});

test("of two active plates the later one counts, and its period is in the city's time", () => {
  const [first, second] = [
    plate(true),
    { ...plate(true), start_date: "2026-12-20", end_date: "2026-12-31 23:00:00" },
  ];
  expect(activePlate(parking(false, [first, second, plate(false)]))).toBe(second);
  expect(periodOf(second)).toBe("20.12.2026 - 31.12.2026");
  expect(periodOf({ ...second, end_date: undefined })).toBe("20.12.2026 - ---");
});
