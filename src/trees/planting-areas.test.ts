import { expect, test } from "vitest";
import { isInGeoJSONLayer, nearestPlantingPlace } from "./planting-areas";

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

test("a house beside an area leads to a place in it, one far away to none", () => {
  const garden = { features: [area(square(0, 0.01))] };
  const beside = nearestPlantingPlace({ latitude: 0.005, longitude: 0.0105 }, garden);
  expect(beside && isInGeoJSONLayer(beside, garden)).toBe(true);
  expect(nearestPlantingPlace({ latitude: 0.005, longitude: 0.02 }, garden)).toBeUndefined();
});
