import { expect, test } from "vitest";
import { placeFor } from "./place";

test.each([
  ["below", 150, 200, { y: 194, height: 200 }],
  ["above, when there is no room below", 600, 300, { y: 296, height: 300 }],
  ["over the field, when there is room on neither side", 350, 500, { y: 230, height: 500 }],
  ["never higher than what the phone's bars leave free", 350, 2000, { y: 60, height: 670 }],
])("%s", (_, y, listHeight, place) => {
  const free = { top: 40, bottom: 750 };
  expect(placeFor({ x: 10, y, width: 300, height: 40 }, listHeight, free)).toEqual({
    x: 10,
    width: 300,
    ...place,
  });
});
