import type { LatLng } from "@/ui/map";

/** In degrees. Markers that are closer than this can't be told apart on the map. */
const NEAR = 0.0003;
const RING: LatLng = { latitude: 0.000084, longitude: 0.00014 };

interface Placed {
  location: LatLng;
}

const isNear = (one: LatLng, other: LatLng) =>
  Math.hypot(one.latitude - other.latitude, one.longitude - other.longitude) < NEAR;

const mean = (numbers: readonly number[]) =>
  numbers.reduce((sum, number) => sum + number, 0) / numbers.length;

/** Gives each thing a place on the map: those that share a house stand in a ring around it. */
export function spread<Thing extends Placed>(things: readonly Thing[]): (Thing & { drawnAt: LatLng })[] {
  const groups: Thing[][] = [];
  for (const thing of things) {
    const group = groups.find(([first]) => first && isNear(first.location, thing.location));
    if (group) group.push(thing);
    else groups.push([thing]);
  }
  const places = new Map<Thing, LatLng>();
  for (const group of groups.filter(({ length }) => length > 1)) {
    const latitude = mean(group.map(({ location }) => location.latitude));
    const longitude = mean(group.map(({ location }) => location.longitude));
    for (const [position, thing] of group.entries()) {
      const angle = (2 * Math.PI * ((position || group.length) - 1)) / group.length;
      places.set(thing, {
        latitude: latitude + RING.latitude * Math.sin(angle),
        longitude: longitude + RING.longitude * Math.cos(angle),
      });
    }
  }
  return things.map((thing) => ({ ...thing, drawnAt: places.get(thing) ?? thing.location }));
}
