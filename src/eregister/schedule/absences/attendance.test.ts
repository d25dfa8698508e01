import { expect, test } from "vitest";
import type { Absence } from "../../pupil";
import { asShown, daysWith, isExcusable, stateOf } from "./attendance";

const absence = (id: number, type: string, more: Partial<Absence> = {}) =>
  ({ id, type, date: "2026-03-04", subject: "chemia", justifyStatus: false, ...more }) as Absence;

test.each([
  ["Nieobecność", false, "unexcused", true],
  ["Nieobecność", "Wysłane", "waiting", true],
  ["Nieobecność nieusprawiedliwiona", false, "unexcused", false],
  ["Nieobecność uspr.", "Zaakceptowane", "excused", false],
  ["Zwolnienie", false, "released", false],
  ["Zwolnienie z lekcji", false, "unexcused", false],
] as const)("%s (%s) is %s", (type, justifyStatus, state, excusable) => {
  const row = absence(1, type, { justifyStatus });
  expect([stateOf(row), isExcusable(row)]).toEqual([state, excusable]);
});

test("late arrivals get the same name, whatever the school calls them", () => {
  const absences = [absence(1, "Spóźnienie uspr.", { isLate: true }), absence(2, "Nieobecność")];
  expect(asShown(absences).map(stateOf)).toEqual(["late", "unexcused"]);
});

test("the newest day comes first, its lessons in their order", () => {
  const rows = [
    absence(1, "Nieobecność", { lessonNo: 10 }),
    absence(2, "Nieobecność", { lessonNo: 2 }),
    absence(3, "Nieobecność", { date: "2026-11-01" }),
  ];
  expect(daysWith(rows).map(({ absences }) => absences.map(({ id }) => id))).toEqual([[3], [2, 1]]);
});
