import { expect, test } from "vitest";
import { attendanceOn, type KindergartenEvent, kindergartenEvent } from "./attendance";

const fetched = (day: string, fee_detailed?: object, person_name?: string | null) =>
  kindergartenEvent(
    { date: `${day}.03.2026 15:30`, event_name: "odebranie dziecka", fee_detailed, person_name },
    [],
  ) as KindergartenEvent;

test.each([
  ["two kinds of fees", [fetched("05", { food: "7.5", service: 3 })], 10.5, 7.5, 3],
  ["fetched twice", [fetched("05", { food: 5 }), fetched("05", { food: 6 })], 11, 6, 0],
  ["another day's fees", [fetched("15", { food: 5 }), fetched("05")], 0, 0, 0],
  [
    "a fee that isn't for fetching",
    [{ ...fetched("05", { food: 5 }), event_name: "przyprowadzenie dziecka" }],
    0,
    0,
    0,
  ],
])("%s", (_, events, total, food, service) => {
  expect(attendanceOn(events, 5)).toMatchObject({ total, food, service });
});

test("a day on which the child was not brought", () =>
  expect(attendanceOn([fetched("15")], 5)).toBeUndefined());

test.each([
  ["Maria Kowalska-Nowakow", "Maria Kowalska-Nowakow"],
  ["Maria Kowalska-Nowakowa", "Maria Kowalska-Nowak..."],
  [null, ""],
])("a name that fits: %s", (person_name, name) => {
  expect(attendanceOn([fetched("05", {}, person_name)], 5)?.comings).toEqual([
    { isBrought: false, time: "15:30", name },
  ]);
});
