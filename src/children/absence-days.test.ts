import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Absences, absences as absencesIn, canChange, daysToChange, withTurned } from "./absence-days";

// A Thursday.
beforeEach(() => void vi.useFakeTimers({ now: new Date("2026-03-05T07:30") }));
afterEach(() => void vi.useRealTimers());

const sent = {
  selected: [{ day: "2026-03-04" }, { day: "2026-03-06", is_justified: "1" }, { day: "2026-03-09" }],
  disabled: ["2026-03-09", "2026-03-10"],
};
const absences = absencesIn(sent, []) as Absences;

test.each([
  ["2026-03-04", false, "yesterday"],
  ["2026-03-05", true, "today"],
  ["2026-03-07", false, "a Saturday"],
  ["2026-03-09", true, "reported, though closed"],
  ["2026-03-10", false, "closed"],
])("%s can be changed: %s, for it's %s", (day, can) => expect(canChange(absences, day)).toBe(can));

test("only days that differ from the parent's wishes are sent, first those that are taken back", () => {
  const wishes = {
    "2026-03-11": true, // to be reported
    "2026-03-12": false, // marked, and not any more
    "2026-03-06": true, // the other parent has reported it meanwhile
    "2026-03-04": false, // over since it was marked
    "2026-03-09": false, // to be taken back
  };
  expect(daysToChange(absences, wishes)).toEqual(["2026-03-09", "2026-03-11"]);
});

test("a mark that the parent has undone takes back nothing that the other parent reports later", () => {
  const day = "2026-03-12";
  const marked = withTurned(absences, {}, day);
  expect(daysToChange(absences, marked)).toEqual([day]);
  const later = { ...absences, reported: new Map([...absences.reported, [day, false]]) };
  expect(daysToChange(later, withTurned(absences, marked, day))).toEqual([]);
});
