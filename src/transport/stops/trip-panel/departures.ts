import { isSameId } from "@/services/values";
import { getMinutes, midnightOf, minutesNow } from "../clock";
import type { Id, RouteStop, RouteWithTrips, Trip } from "../records";
import { type Call, isInGroup } from "../trip";

/** A delay of more than so many seconds counts as late. */
export const LATE = 60;

/** With so many passed stops or more, they are folded away. */
const MANY = 4;
const KEPT_BEFORE = 2;

/** How many of the first stops can be folded away: the trip has passed them, or the user gets on later. */
export function stopsBehind(calls: readonly Call[], current: Id | undefined): number {
  const now = minutesNow();
  const own = calls.findIndex(({ stop }) => isSameId(stop.id, current));
  const hasEnded = calls.every(({ min }) => min < now);
  const anchor = own < 0 && hasEnded ? calls.length - 1 : own;
  return anchor < MANY ? 0 : anchor - KEPT_BEFORE;
}

const isToday = ({ times: [first] }: Trip) => (first?.is_today ?? 0) > 0;

export interface NextTrip {
  trip: Trip;
  /** Minutes after today's midnight. */
  min: number;
  /** The delay in whole minutes, which `min` includes. */
  late: number;
}

/**
 * Today's other departures of the line from this stop in the same direction. For the trip on show, its own live
 * times count. A trip that ends here takes nobody along.
 */
export function nextTrips({ trips }: RouteWithTrips, shown: Trip, stopId: Id | undefined): NextTrip[] {
  const now = minutesNow();
  return trips
    .filter(({ direction_id }) => isSameId(direction_id, shown.direction_id))
    .map((trip) => (isSameId(trip.id, shown.id) ? shown : trip))
    .flatMap((trip) => {
      const midnight = midnightOf(trip);
      return trip.times
        .slice(0, -1)
        .filter(({ stop_id, is_today }) => isSameId(stop_id, stopId) && (is_today ?? 0) > 0)
        .map(({ departure_time, delay = 0 }) => ({
          trip,
          min: midnight + getMinutes(departure_time),
          late: Math.max(0, Math.floor(delay / 60)),
        }));
    })
    .filter(({ min }) => min > now)
    .sort((a, b) => a.min - b.min);
}

export const runsOtherWay = ({ trips }: RouteWithTrips, { direction_id }: Trip) =>
  trips.some((trip) => isToday(trip) && !isSameId(trip.direction_id, direction_id));

/**
 * The next trip in another direction, and where to get on: at the same stop or a neighbouring one; else at any stop
 * that the trip hasn't passed; else the first trip of the day.
 */
export function tripOtherWay({ trips, stops }: RouteWithTrips, shown: Trip, current: RouteStop) {
  const now = minutesNow();
  const known = new Map(stops.map((stop) => [String(stop.id), stop]));
  const directions = [...new Set(trips.filter(isToday).map(({ direction_id }) => String(direction_id)))];
  const own = directions.indexOf(String(shown.direction_id));
  for (const direction of [...directions.slice(own + 1), ...directions.slice(0, own + 1)]) {
    const all = trips
      .filter(({ direction_id }) => isSameId(direction_id, direction))
      .flatMap((trip) => {
        const midnight = midnightOf(trip);
        return trip.times.flatMap(({ stop_id, departure_time }) => {
          const stop = known.get(String(stop_id));
          return stop ? [{ trip, stop, min: midnight + getMinutes(departure_time) }] : [];
        });
      });
    const ahead = all.filter(({ min }) => min > now);
    const here = ahead.filter(({ trip, stop }) => isToday(trip) && isInGroup(stop, current.id));
    const choices = [here, ahead, all].find(({ length }) => length > 0);
    if (choices) return choices.reduce((first, choice) => (choice.min < first.min ? choice : first));
  }
}
