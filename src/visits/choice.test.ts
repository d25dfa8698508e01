import { expect, test } from "vitest";
import { hoursOf } from "./choice";
import { type VisitDay, visitDay } from "./records";

test("hours are sorted, and states may come as texts or numbers", () => {
  const time_table = {
    "10:00": { is_available: "0" },
    "08:30": { is_available: 1, is_disabled: "0" },
    "9:15": { is_available: true, is_disabled: 1 },
  };
  const hours = (isBlocked: boolean) =>
    hoursOf(visitDay({ day: "10.03.2026", time_table }, []) as VisitDay, isBlocked).map(
      ({ hour, state }) => `${hour} ${state}`,
    );
  expect(hours(false)).toEqual(["08:30 free", "9:15 unavailable", "10:00 taken"]);
  expect(hours(true)).toEqual(["08:30 taken", "9:15 unavailable", "10:00 taken"]);
});
