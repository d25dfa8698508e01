import { expect, test } from "vitest";
import { isYes } from "./values";

test("a flag is set in each of the ways that the city says so", () => {
  expect([true, 1, "1", "true"].filter(isYes)).toHaveLength(4);
  expect([false, 0, "0", "false", "", null, undefined, -1].filter(isYes)).toEqual([]);
});
