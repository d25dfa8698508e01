import { haversineDistanceKm, type LatLng } from "@/ui/map";

/** As the crow flies. */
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
