import type { LatLng } from "@/platform/map";

const EARTH_RADIUS_KM = 6371;

/** Servers send coordinates as texts, too. */
type Degrees = number | string;

const radians = (degrees: Degrees) => (Number(degrees) * Math.PI) / 180;
const halfSine = (angle: number) => Math.sin(angle / 2) ** 2;

/** The distance in a straight line, in kilometres. Latitude comes before longitude. */
export function haversineDistanceKm(lat1: Degrees, lon1: Degrees, lat2: Degrees, lon2: Degrees): number {
  const a =
    halfSine(radians(lat2) - radians(lat1)) +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * halfSine(radians(lon2) - radians(lon1));
  return EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** The same for two places. */
export const kilometresBetween = (a: LatLng, b: LatLng) =>
  haversineDistanceKm(a.latitude, a.longitude, b.latitude, b.longitude);

export const nearestFirst = <Item>(
  items: readonly Item[],
  from: LatLng,
  locate: (item: Item) => LatLng,
): Item[] =>
  items
    .map((item) => ({ item, away: kilometresBetween(from, locate(item)) }))
    .sort((a, b) => a.away - b.away)
    .map(({ item }) => item);
