/*
 * Checks the limits at which rain, wind and UV change their name or advice, using slots that hold
 * nothing but a speed and an amount of rain.
 */
import { expect, test } from "vitest";
import type { WeatherSlot } from "../forecast";
import { adviceFor, fallsInAll, rainChance, uvLevel, windBand, windRange } from "./measures";

const slot = (speed?: number, rain?: number) =>
  ({ wind: { speed }, ...(rain && { rain: { "3h": rain } }) }) as WeatherSlot;

// The sums sit at the limits: 0.5 mm of 2 mm is exactly 25%, enough for the parasol text even in
// warm weather, and 3 mm is capped at 100%.
test.each([
  [[], 5, 0, "need_raincoat"],
  [[0.1, 0.3], 10, 20, "need_raincoat"],
  [[0.1, 0.3], 11, 20, undefined],
  [[0.1, 0.2, 0.2], 25, 25, "need_parasol"],
  [[3], 5, 100, "need_parasol"],
])("%j mm at %i °C are rain by %i % and call for %s", (falls, temperature, chance, advice) => {
  const expected = rainChance(fallsInAll(falls.map((rain) => slot(0, rain))));
  expect([expected, adviceFor(temperature, expected)]).toEqual([chance, advice]);
});

test("a wind is named by its speed, and a day's wind comes from the hours that have one", () => {
  expect([-1, undefined, 0, 9.9, 10, 30, 40].map((speed) => windBand(speed))).toEqual([
    ...[undefined, undefined, "wind_light", "wind_light"],
    ...["wind_med", "wind_pow", "wind_hur"],
  ]);
  // The slot without a speed must be skipped; counted as 0, it would lower the minimum.
  expect(windRange([slot(12), slot(), slot(4)])).toEqual([4, 12]);
  expect(windRange([slot()])).toBeUndefined();
});

test("each level of UV begins at its number", () => {
  expect([2.9, 3, 6, 8, 9.9, 10].map(uvLevel)).toEqual([0, 1, 2, 3, 3, 4]);
});
