import { centre, districts } from "@/common/districts";

const KILOMETRES_PER_DEGREE = 111.32;
const eastWest = KILOMETRES_PER_DEGREE * Math.cos((centre.latitude * Math.PI) / 180);
const CORNERS = 12;

/** Around a point in kilometres east and north of the market square; longitude first, closed. */
function ring([x, y]: readonly [number, number], radius: number): [number, number][] {
  const corner = (number: number): [number, number] => {
    const angle = (2 * Math.PI * (number % CORNERS)) / CORNERS;
    const far = radius * (0.85 + 0.15 * ((number % CORNERS) % 3));
    return [
      centre.longitude + (x + far * Math.cos(angle)) / eastWest,
      centre.latitude + (y + far * Math.sin(angle)) / KILOMETRES_PER_DEGREE,
    ];
  };
  return Array.from({ length: CORNERS + 1 }, (_, number) => corner(number));
}

/** The planting areas: the districts except their very middle, where pipes and cables lie. */
export const plantingAreas = {
  type: "FeatureCollection",
  features: districts
    .filter(({ fabric }) => fabric !== "halls")
    .map(({ name, at }) => ({
      type: "Feature",
      properties: { name },
      geometry: { type: "Polygon", coordinates: [ring(at, 0.75), ring(at, 0.12)] },
    })),
};
