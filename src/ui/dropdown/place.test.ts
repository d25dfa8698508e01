import { expect, test } from "vitest";
import { placeFor } from "./place";

test.each([
  ["below", 100, 200, { y: 144, height: 200 }],
  ["above, when there is no room below", 600, 300, { y: 296, height: 300 }],
  ["over the field, when there is room on neither side", 350, 500, { y: 280, height: 500 }],
  ["never higher than the window", 350, 2000, { y: 20, height: 760 }],
])("%s", (_, y, listHeight, place) => {
  expect(placeFor({ x: 10, y, width: 300, height: 40 }, listHeight, 800)).toEqual({
    x: 10,
    width: 300,
    ...place,
  });
});
