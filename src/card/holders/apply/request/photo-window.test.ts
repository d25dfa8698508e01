import { expect, test } from "vitest";
import { windowIn } from "./photo-window";

test.each([
  [1000, 1000, { width: 873.9, height: 1000, originX: 63.1, originY: 0 }],
  [194, 300, { width: 194, height: 222, originX: 0, originY: 39 }],
  [776, 888, { width: 776, height: 888, originX: 0, originY: 0 }],
])("the card shows the middle of a photo of %i by %i", (width, height, expected) => {
  const rounded = Object.entries(windowIn({ width, height })).map(([side, size]) => [
    side,
    Math.round(size * 10) / 10,
  ]);
  expect(Object.fromEntries(rounded)).toEqual(expected);
});
