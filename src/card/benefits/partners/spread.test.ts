import { expect, test } from "vitest";
import { spread } from "./spread";

/** North and east of a point, in millionths of a degree. */
type Offset = [north: number, east: number];

const at = ([north, east]: Offset) => ({ latitude: 54 + north / 1e6, longitude: 17 + east / 1e6 });

test.each<[string, Offset[], Offset[]]>([
  [
    "two in one house",
    [
      [0, 0],
      [0, 0],
    ],
    [
      [0, -140],
      [0, 140],
    ],
  ],
  [
    "three in one house",
    [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
    [
      [-72.75, -70],
      [0, 140],
      [72.75, -70],
    ],
  ],
  [
    "a row, of which the third is too far from the first",
    [
      [0, 0],
      [200, 0],
      [400, 0],
    ],
    [
      [100, -140],
      [100, 140],
      [400, 0],
    ],
  ],
])("%s", (_, places, drawn) => {
  const found = spread(places.map((place) => ({ location: at(place) })));
  for (const [index, { location, drawnAt }] of found.entries()) {
    expect(location).toEqual(at(places[index] as Offset));
    expect(drawnAt.latitude).toBeCloseTo(at(drawn[index] as Offset).latitude, 7);
    expect(drawnAt.longitude).toBeCloseTo(at(drawn[index] as Offset).longitude, 7);
  }
});
