const EARTH_RADIUS_KM = 6371;

/** Servers send coordinates as texts, too. */
type Degrees = number | string;

const radians = (degrees: Degrees) => (Number(degrees) * Math.PI) / 180;
const halfSine = (angle: number) => Math.sin(angle / 2) ** 2;

/** As the crow flies, in kilometres. Latitude comes before longitude. */
export function haversineDistanceKm(lat1: Degrees, lon1: Degrees, lat2: Degrees, lon2: Degrees): number {
  const a =
    halfSine(radians(lat2) - radians(lat1)) +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * halfSine(radians(lon2) - radians(lon1));
  return EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
