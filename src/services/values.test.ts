import { expect, test } from "vitest";
import { isYes } from "./values";

test("a flag is read in all forms that the city sends", () => {
  expect([true, 1, "1", "true", "1 rok"].filter(isYes)).toHaveLength(5);
  expect([false, 0, "0", "false", "", "nie", null, undefined, -1].filter(isYes)).toEqual([]);
});
