import { GeoJSONVT } from "@maplibre/geojson-vt";
import { fromGeojsonVt } from "@maplibre/vt-pbf";
import type { Feature, FeatureCollection, Geometry } from "geojson";
import { districts } from "@/common/districts";
import { morvik, toDegrees } from ".";
import { band, type Point } from "./geometry";
import { areas, breakwaters, builtUp, landmarks, pier, railways, waters } from "./plan";

/** The city as vector tiles, the form in which map libraries read large maps. */

const position = (point: Point) => {
  const { latitude, longitude } = toDegrees(point);
  return [longitude, latitude];
};
const feature = (geometry: Geometry, properties: Feature["properties"] = {}): Feature => ({
  type: "Feature",
  geometry,
  properties,
});
const dot = (at: Point, properties?: Feature["properties"]) =>
  feature({ type: "Point", coordinates: position(at) }, properties);
const line = (points: readonly Point[], properties?: Feature["properties"]) =>
  feature({ type: "LineString", coordinates: points.map(position) }, properties);
const face = (ring: readonly Point[], properties?: Feature["properties"]) =>
  feature({ type: "Polygon", coordinates: [[...ring, ring[0] as Point].map(position)] }, properties);

const middle = (ring: readonly Point[]): Point => [
  ring.reduce((sum, [x]) => sum + x, 0) / ring.length,
  ring.reduce((sum, [, y]) => sum + y, 0) / ring.length,
];

/** The grass around a block of flats. */
function lawn([a, b, c, d]: readonly Point[]) {
  const between = (p = a as Point, q = a as Point): Point => [(p[0] + q[0]) / 2, (p[1] + q[1]) / 2];
  return band([between(a, d), between(b, c)], 40);
}

/** Each layer with the lowest zoom at which a tile holds it. */
const layers: Record<string, { from: number; features: () => Feature[] }> = {
  town: { from: 0, features: () => [face(builtUp)] },
  area: { from: 0, features: () => areas.map(({ kind, ring }) => face(ring, { kind })) },
  water: { from: 0, features: () => waters.map(({ ring }) => face(ring)) },
  mole: { from: 10, features: () => [...breakwaters, pier].map((points) => line(points)) },
  rail: { from: 8, features: () => railways.map((points) => line(points)) },
  road: {
    from: 0,
    features: () => morvik().roads.map((road) => line(road.line, { name: road.name, class: road.class })),
  },
  lawn: {
    from: 13,
    features: () =>
      morvik().houses.flatMap(({ fabric, ring }) => (fabric === "flats" ? [face(lawn(ring))] : [])),
  },
  house: { from: 14, features: () => morvik().houses.map(({ ring, fabric }) => face(ring, { fabric })) },
  number: {
    from: 16,
    features: () =>
      morvik().houses.flatMap(({ at, street, number }) => (street ? [dot(at, { name: `${number}` })] : [])),
  },
  district: {
    from: 0,
    features: () => districts.map(({ name, at: [x, y] }) => dot([x * 1000, y * 1000], { name })),
  },
  place: {
    from: 13,
    features: () => [
      ...landmarks.map(({ name, kind, at }) => dot(at, { name, kind })),
      ...[...areas, ...waters.map((water) => ({ ...water, kind: "water" }))].flatMap(
        ({ name, kind, ring }) =>
          name && kind !== "square" && kind !== "beach" ? [dot(middle(ring), { name, kind })] : [],
      ),
    ],
  },
};

/** Where every layer has its part. Nearer, maps enlarge these tiles. */
export const DEEPEST_ZOOM = 17;

const indexes = new Map<string, GeoJSONVT>();

function index(name: string, features: () => Feature[]) {
  let made = indexes.get(name);
  if (!made) {
    const data: FeatureCollection = { type: "FeatureCollection", features: features() };
    made = new GeoJSONVT(data, { maxZoom: DEEPEST_ZOOM, tolerance: 4, buffer: 96 });
    indexes.set(name, made);
  }
  return made;
}

export function tile(zoom: number, x: number, y: number): Uint8Array {
  const found: Record<string, NonNullable<ReturnType<GeoJSONVT["getTile"]>>> = {};
  for (const [name, { from, features }] of Object.entries(layers)) {
    const part = zoom >= from && index(name, features).getTile(zoom, x, y);
    if (part) found[name] = part;
  }
  return fromGeojsonVt(found as never, { version: 2, extent: 4096 });
}
