import { expect, test } from "vitest";
import { haversineDistanceKm } from "./haversine";

test.each([
  ["the same point", [54.42, 18.4, 54.42, 18.4], 0],
  ["a degree of latitude", [50, 20, 51, 20], 111.19],
  ["a degree of longitude far north", [60, 20, 60, 21], 55.6],
  ["across the 180th meridian", [0, 179, 0, -179], 222.39],
  ["the other side of the earth", [0, 0, 0, 180], Math.PI * 6371],
  ["coordinates that came as texts", ["50", "20", "51", "20"], 111.19],
] as const)("%s", (_, [lat1, lon1, lat2, lon2], km) => {
  expect(haversineDistanceKm(lat1, lon1, lat2, lon2)).toBeCloseTo(km, 2);
});
