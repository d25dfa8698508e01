import { expect, test } from "vitest";
import { kind } from "./kinds";

test.each([
  ["a list", '["PSZOK","sklep"]', ["PSZOK", "sklep"]],
  ["one place", '"\\u017b\\u00f3\\u0142ty worek"', ["Żółty worek"]],
  ["words that aren't JSON", "Żółty worek", ["Żółty worek"]],
  ["nothing", "null", []],
])("says where waste goes from %s", (_, throw_to, places) => {
  expect(kind({ id: 1, throw_to, allowed: throw_to }, [])).toMatchObject({
    throw_to: places,
    allowed: places,
  });
});
