import { expect, test } from "vitest";
import { isYes } from "./values";

test("a flag is read in all forms that the city sends", () => {
  expect([true, 1, "1", "true"].filter(isYes)).toHaveLength(4);
  expect([false, 0, "0", "false", "", null, undefined, -1].filter(isYes)).toEqual([]);
});
