import { expect, test } from "vitest";
import { isInGeoJSONLayer } from "./planting-areas";

const square = (from: number, to: number): [number, number][] => [
  [from, from],
  [to, from],
  [to, to],
  [from, to],
];
const area = (...coordinates: [number, number][][]) => ({ geometry: { coordinates } });
const layer = { features: [area(square(0, 10), square(4, 6)), area(square(5, 7))] };

for (const [place, at, isIn] of [
  ["in an area", 2, true],
  ["outside all", 11, false],
  ["in a hole", 4.5, false],
  ["in a hole that another area fills", 5.5, true],
] as const)
  test(`a tree may stand ${place}: ${isIn}`, () => {
    expect(isInGeoJSONLayer({ latitude: at, longitude: at }, layer)).toBe(isIn);
  });
