import { expect, test } from "vitest";
import { translateDefault } from "@/i18n";
import { clockTime, getDurationFormatted, roughDuration, stopsWord } from "./format";

const t = translateDefault.in("transport");

test.each([
  [29, "0 min", "0 min", "~ 29 sec"],
  [89, "1 min", "1 min", "~ 1 min"],
  [59 * 60 + 40, "1:00", "1 g 00 min", "~ 60 min"],
  [65 * 60, "1:05", "1 g 05 min", "~ 1 hrs"],
  [5400, "1:30", "1 g 30 min", "~ 2 hrs"],
])("%i seconds: short, in words, and rounded", (seconds, short, words, rough) => {
  expect(getDurationFormatted(seconds * 1000, true, t)).toBe(short);
  expect(getDurationFormatted(seconds * 1000, false, t)).toBe(words);
  expect(roughDuration(seconds, t)).toBe(rough);
});

test("a missing time is an empty text", () => {
  expect([clockTime(Number.NaN), roughDuration(Number.NaN, t)]).toEqual(["", ""]);
  expect(getDurationFormatted(Number.NaN, false, t)).toBe("");
});

test.each([
  ["przystanków", [0, 5, 10, 12, 25]],
  ["przystanek", [1, 21]],
  ["przystanki", [2, 3, 22, 24]],
])("%s: %j", (word, counts) => {
  for (const count of counts) expect(stopsWord(count, t)).toBe(word);
});
