import type { LatLng } from "@/ui/map";
import { plantingAreas } from "./planting-layer";

type Position = readonly [longitude: number, latitude: number];

/** Polygons: first the outer border, then the holes. The map's tiles show the same areas. */
const PlantingAreaLayer: { features: { geometry: { coordinates: Position[][] } }[] } = plantingAreas;

/** A point is inside if a line from it to the east crosses the border an odd number of times. */
const isInside = ([x, y]: Position, ring: readonly Position[]) =>
  ring.reduce((isIn, [xi, yi], i) => {
    const [xj, yj] = ring.at(i - 1) as Position;
    return yi > y !== yj > y && x < ((xj - xi) * (y - yi)) / (yj - yi) + xi ? !isIn : isIn;
  }, false);

export const isInGeoJSONLayer = ({ latitude, longitude }: LatLng, layer = PlantingAreaLayer) =>
  layer.features.some(({ geometry: { coordinates } }) => {
    const [border = [], ...holes] = coordinates;
    const point: Position = [longitude, latitude];
    return isInside(point, border) && !holes.some((hole) => isInside(point, hole));
  });

const STEP = 10;
const FARTHEST = 100;
const METRES_PER_DEGREE = 111_320;

/** The place itself or, a few steps from it, the next one where a tree may stand. */
export function nearestPlantingPlace(
  { latitude, longitude }: LatLng,
  layer = PlantingAreaLayer,
): LatLng | undefined {
  for (let metres = 0; metres <= FARTHEST; metres += STEP)
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8) {
      const far = metres / METRES_PER_DEGREE;
      const place = {
        latitude: latitude + far * Math.cos(angle),
        longitude: longitude + (far * Math.sin(angle)) / Math.cos((latitude * Math.PI) / 180),
      };
      if (isInGeoJSONLayer(place, layer)) return place;
    }
}
