import { expect, test } from "vitest";
import { byDirection, byQuarter } from "./settling";

const range = { lowest: 69, open: 469 };

test.each([
  ["up less than a quarter", byQuarter, 69, 168, 69],
  ["up a quarter", byQuarter, 69, 169, 469],
  ["down a quarter", byQuarter, 469, 369, 469],
  ["down more than a quarter", byQuarter, 469, 368, 69],
  ["above its open height", byQuarter, 469, 600, 600],
  ["from above it, down a little", byQuarter, 600, 470, 470],
  ["hardly moved", byDirection, 160, 150, 150],
  ["down", byDirection, 160, 149, 69],
  ["up", byDirection, 160, 171, 469],
])("a sheet that is let go %s", (_, settle, from, at, height) => {
  expect(settle({ ...range, from, at })).toBe(height);
});
