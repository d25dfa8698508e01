import { DateTime } from "luxon";
import { expect, test } from "vitest";
import { firstOffered, openWeek, untilOpening } from "./week";

const at = (text: string) => DateTime.fromISO(text);

test.each<[what: string, now: string, hasSaturdays: boolean, first: string, week: string]>([
  ["Monday", "2026-03-02T10:00", false, "03-03", "02! 03 04 05 06"],
  ["Friday before seven", "2026-03-06T06:30", false, "03-06", "02! 03! 04! 05! 06!"],
  ["Friday at seven", "2026-03-06T07:00", false, "03-09", "09 10 11 12 13"],
  ["Friday at seven, with Saturdays", "2026-03-06T07:00", true, "03-07", "07 09 10 11 12 13"],
  ["Saturday, with Saturdays", "2026-03-07T12:00", true, "03-09", "07! 09 10 11 12 13"],
  ["Sunday, with Saturdays", "2026-03-08T12:00", true, "03-09", "07! 09 10 11 12 13"],
  ["Wednesday before the month ends", "2026-12-30T12:00", false, "12-31", "28! 29! 30! 31 01"],
  ["New Year's Eve", "2026-12-31T12:00", false, "01-01", "28! 29! 30! 31! 01"],
])("%s", (_what, now, hasSaturdays, first, week) => {
  expect(firstOffered(at(now), hasSaturdays).toFormat("MM-dd")).toBe(first);
  const days = openWeek(at(now), hasSaturdays);
  expect(days.map(({ day, isOver }) => day.toFormat("dd") + (isOver ? "!" : "")).join(" ")).toBe(week);
});

test.each([
  ["2026-03-06T06:55:20", 5],
  ["2026-03-06T07:00", 7 * 24 * 60],
  ["2026-03-05T06:55", 24 * 60 + 5],
])("the next week opens, seen from %s", (now, minutes) => {
  expect(untilOpening(at(now))).toBe(minutes * 60_000);
});
