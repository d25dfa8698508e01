import { centre } from "@/common/districts";
import type { Point } from "./geometry";
import { buildHouses } from "./houses";
import { mainRoads } from "./plan";
import { buildingGround, growStreets } from "./streets";

export { centre, districts } from "@/common/districts";
export { districtAt } from "./streets";

const METRES_PER_DEGREE = 111_320;
const eastWest = METRES_PER_DEGREE * Math.cos((centre.latitude * Math.PI) / 180);

export const toDegrees = ([x, y]: Point) => ({
  latitude: centre.latitude + y / METRES_PER_DEGREE,
  longitude: centre.longitude + x / eastWest,
});

export const fromDegrees = (latitude: number, longitude: number): Point => [
  (longitude - centre.longitude) * eastWest,
  (latitude - centre.latitude) * METRES_PER_DEGREE,
];

let built: ReturnType<typeof build> | undefined;

function build() {
  const ground = buildingGround();
  const roads = [...mainRoads, ...growStreets(ground)];
  return { roads, houses: buildHouses(roads, ground) };
}

/** The city's streets and houses. They are the same at every start; the first call takes about a second. */
export function morvik() {
  built ??= build();
  return built;
}
