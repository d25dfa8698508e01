import type { Id, RouteWithTrips, Trip } from "../records";

export interface Direction {
  id?: Id;
  /** The trip with the most stops. It represents all trips in this direction. */
  tripId: Id;
  tripIds: Id[];
  from: string;
  to: string;
}

/** The directions of a line. Trips with a single stop don't count. */
export function directionsOf({ trips, stops }: RouteWithTrips): Direction[] {
  const names = new Map(stops.map(({ id, name }) => [String(id), name]));
  const nameOf = (id: Id | undefined) => names.get(String(id)) ?? String(id);
  const directions = new Map<string, Trip[]>();
  for (const trip of trips.filter(({ times }) => times.length > 1)) {
    const direction = String(trip.direction_id);
    directions.set(direction, [...(directions.get(direction) ?? []), trip]);
  }
  return [...directions.values()].flatMap((all) => {
    const longest = all.reduce((one, other) => (other.times.length > one.times.length ? other : one));
    return {
      id: longest.direction_id,
      tripId: longest.id,
      tripIds: all.map(({ id }) => id),
      from: nameOf(longest.times[0]?.stop_id),
      to: nameOf(longest.times.at(-1)?.stop_id),
    };
  });
}
