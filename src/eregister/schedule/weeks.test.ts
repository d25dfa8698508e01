import { expect, test } from "vitest";
import { nearestWeek, weeksWith } from "./weeks";

test("days make weeks that begin on Mondays, also over the end of a year", () => {
  expect(weeksWith(["2027-01-03", "", "2026-12-28", "2026-12-27", "2027-01-04"])).toEqual([
    "2026-12-21",
    "2026-12-28",
    "2027-01-04",
  ]);
});

test.each([
  ["2026-03-04T10:00Z", "2026-03-02"],
  ["2026-03-08T12:00Z", "2026-03-02"],
  ["2026-03-08T12:01Z", "2026-03-09"],
  ["2026-03-20T08:00Z", "2026-03-23"],
  ["2025-07-01T08:00Z", "2026-03-02"],
])("at %s the week of %s is the nearest", (now, monday) => {
  const weeks = ["2026-03-02", "2026-03-09", "2026-03-23"];
  expect(nearestWeek(weeks, Date.parse(now))).toBe(monday);
});
