import { DateTime } from "luxon";
import { expect, test } from "vitest";
import { isOpenAt } from "./opening-hours";

/** Day 1 is a Monday. */
const at = (day: number, time: string) => DateTime.fromISO(`2026-06-0${day}T${time}`);

test.each<[string, Record<string, string>, DateTime, boolean | undefined]>([
  ["opens within a minute", { "1_from": "09:00", "1_to": "17:00" }, at(1, "08:59"), true],
  ["closes now", { "1_from": "09:00", "1_to": "17:00" }, at(1, "17:00"), false],
  ["closes at midnight", { "1_from": "12:00", "1_to": "00:00" }, at(1, "23:59"), true],
  ["has closed at midnight", { "1_from": "12:00", "1_to": "00:00" }, at(2, "00:00"), false],
  ["is still open after midnight", { "7_from": "12:00", "7_to": "02:00" }, at(1, "01:30"), true],
  ["opens only in the evening", { "1_from": "20:00", "1_to": "02:00" }, at(1, "01:30"), false],
  ["doesn't say when it closes", { "1_from": "12:00" }, at(1, "23:59"), true],
  ["didn't say when it closed yesterday", { "1_from": "12:00" }, at(2, "00:30"), false],
  ["is shut on Sundays", { "1_from": "09:00", "1_to": "17:00" }, at(7, "12:00"), false],
  ["tells no hours", { "1_from": "" }, at(1, "12:00"), undefined],
])("a partner that %s", (_, hours, now, isOpen) => expect(isOpenAt(hours, now)).toBe(isOpen));
