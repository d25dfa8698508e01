import { expect, test } from "vitest";
import { decodePolyline } from "./path";

test("an encoded way is read longitude first", () => {
  expect(decodePolyline("_p~iF~ps|U_ulLnnqC_mqNvxq`@")).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ]);
  expect(decodePolyline("")).toEqual([]);
});
