/*
 * Checks how stored texts are read, with the fallbacks for missing and invalid ones, and how
 * picking one end of the hours affects the other.
 */
import { expect, test } from "vitest";
import { hoursAfterPick, understood } from "./stored";

test.each([
  ["alerts", "true", true],
  ["alerts", "1", false],
  ["newsHoursFrom", "NaN:NaN", "10:00"],
  ["newsHoursTo", undefined, "18:00"],
  ["newsHoursTo", "08:15", "08:15"],
  ["airLevel", "-5", 150],
  ["airLevel", "200abc", 200],
  ["airRegion", "Wybierz dzielnicę", ""],
  ["airRegion", "Mewin", "Mewin"],
  ["bioMode", "7", 0],
  ["bioMode", "2", 2],
] as const)("%s stored as %s is %s", (name, text, value) => {
  expect(understood({ [name]: text }, ["Mewin"])[name]).toBe(value);
});

/**
 * With 10:00 to 18:00, a start at 19:30 drags the end along, whereas 18:00 only meets it and
 * leaves it out of the changes.
 */
const settings = understood({ eventsHoursFrom: "10:00", eventsHoursTo: "18:00" }, []);
test.each([
  ["From", "19:30", { eventsHoursFrom: "19:30", eventsHoursTo: "19:30" }],
  ["From", "18:00", { eventsHoursFrom: "18:00" }],
  ["To", "08:15", { eventsHoursFrom: "08:15", eventsHoursTo: "08:15" }],
] as const)("picking %s %s", (end, time, changes) => {
  expect(hoursAfterPick(settings, "events", end, time)).toEqual(changes);
});
