import { expect, test } from "vitest";
import { pageOf, screenNameOf } from "./steps";

test.each([
  [undefined, 0, 1, "type", 0, "Select Type"],
  ["single", 0, 1, "confirmation", 0, "Single - Type Confirm"],
  ["single", 5, 1, "agreements", 0, "Single - Agreements"],
  ["single", 6, 1, "done", 0, "Single - Done"],
  ["family", 3, 3, "address", 0, "Family - Address"],
  ["family", 6, 3, "adults", 0, "Family - Add Adults"],
  ["family", 7, 3, "personal", 1, "Family - Add Adults - Name & Pesel"],
  ["family", 10, 3, "interests", 1, "Family - Add Adults - Interests"],
  ["family", 12, 3, "account", 2, "Family - Add Adults - Email"],
  ["family", 15, 3, "children", 0, "Family - Add Children"],
  ["family", 16, 3, "done", 0, "Family - Done"],
  ["family", 7, 1, "children", 0, "Family - Add Children"],
  ["family", 8, 1, "done", 0, "Family - Done"],
] as const)("%s, step %i of %i adults", (typeSelected, step, adults, page, adult, name) => {
  const place = { typeSelected, step, adults };
  expect(pageOf(place)).toEqual({ page, adult });
  expect(screenNameOf(place)).toBe(name);
});
