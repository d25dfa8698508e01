import { expect, test } from "vitest";
import { monthsLater, weeksOf, wholeWeeks } from "./weeks";

test.each([
  ["begins on a Sunday", "2026-02-14", 5, 6],
  ["fills four weeks", "2027-02-01", 4, 0],
  ["needs six weeks", "2026-08-31", 6, 5],
  ["has a leap day", "2028-02-10", 5, 1],
])("a month that %s", (_, month, weeks, place) => {
  const rows = weeksOf(month);
  expect(rows).toHaveLength(weeks);
  expect(rows[0]?.indexOf(`${month.slice(0, 8)}01`)).toBe(place);
  const days = rows.flat().filter(Boolean);
  expect(days).toHaveLength(new Date(Number(month.slice(0, 4)), Number(month.slice(5, 7)), 0).getDate());
});

test("months follow each other from any day", () => {
  expect(monthsLater("2026-01-31", 1)).toBe("2026-02-01");
  expect(monthsLater("2026-01-31", -1)).toBe("2025-12-01");
});

test.each([
  ["2026-02-01", "2026-01-26", "2026-03-01"],
  ["2027-02-01", "2027-02-01", "2027-02-28"],
])("the weeks of %s reach from %s to %s", (month, first, last) => {
  const days = wholeWeeks(month).flat();
  expect([days[0], days.at(-1)]).toEqual([first, last]);
});
