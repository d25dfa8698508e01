/*
 * Puts whole addresses, as a geocoder writes them, through the check for the city and then the
 * clean-up, the order that `findAddress` uses.
 */
import { expect, test } from "vitest";
import { cleanedAddress, isInCity } from "./city-address";

const cases = [
  [
    "12, Ulica Bursztynowa, Zdrój, Morvik, województwo nadmorskie, 79-004, Polska",
    "12, Ulica Bursztynowa, Zdrój, województwo nadmorskie",
  ],
  ["Ulica Morska, MORVIK, Poland", "Ulica Morska, MORVIK"],
  ["Morvik, 79-001, Polska", ""],
  ["Rynek, Morvik", "Rynek"],
] as const;

for (const [found, address] of cases)
  test(`"${found}" is written as "${address}"`, () => {
    expect(isInCity(found)).toBe(true);
    // `MORVIK` stays in its address because the check ignores case but the removal of the name
    // doesn't.
    expect(cleanedAddress(found)).toBe(address);
  });

test("a village near the city isn't in it", () => {
  // "morwickie" has a w where the city's name has a v.
  expect(isInCity("Brzezinki Morwickie, województwo nadmorskie, 79-100, Polska")).toBe(false);
});
