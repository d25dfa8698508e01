import { isSameId } from "@/services/values";
import type { LatLng } from "@/ui/map";
import { DAY, getMinutes, midnightOf, minutesNow } from "./clock";
import { type Id, idsIn, type RouteStop, type RouteWithTrips, type Trip } from "./records";

/** One stop of a trip, with its time. */
export interface Call {
  stop: RouteStop;
  /** Counted from 1. */
  number: number;
  /** Minutes after today's midnight. */
  min: number;
  /** In seconds. */
  delay: number;
}

/** Maps fail on invalid numbers, so a record without a place is drawn at 0, 0, out of sight. */
export const placeOf = ({ lat = 0, lng = 0 }: { lat?: number; lng?: number }): LatLng => ({
  latitude: lat,
  longitude: lng,
});

/** The trip runs on another day, so it has passed none of its stops. */
export const isLater = ({ times: [first] }: Trip) => first?.is_today === 0;
/** A trip that runs every day may come only once, as today's. */
export const onLaterDay = (trip: Trip): Trip => ({
  ...trip,
  times: trip.times.map((time) => ({ ...time, is_today: 0 })),
});
/** When the day of a trip begins, in minutes after today's midnight. */
const beginOf = (trip: Trip) => midnightOf(trip) + (isLater(trip) ? DAY : 0);

/** When a trip reaches a stop next, in minutes after today's midnight. */
export function arrivalAt({ id }: { id: Id }, trip: Trip): number | undefined {
  const begin = beginOf(trip);
  return trip.times
    .filter(({ stop_id }) => isSameId(stop_id, id))
    .map(({ arrival_time, departure_time }) => begin + getMinutes(arrival_time ?? departure_time))
    .filter((min) => min > minutesNow())
    .sort((a, b) => a - b)[0];
}

/** The stops of a trip in the order of their times. Stops that the line doesn't have are left out. */
export function callsOf({ stops }: RouteWithTrips, trip: Trip): Call[] {
  const known = new Map(stops.map((stop) => [String(stop.id), stop]));
  const begin = beginOf(trip);
  return trip.times
    .flatMap(({ stop_id, departure_time, delay = 0 }) => {
      const stop = known.get(String(stop_id));
      return stop ? [{ stop, min: begin + getMinutes(departure_time), delay }] : [];
    })
    .sort((a, b) => a.min - b.min)
    .map((call, i) => ({ ...call, number: i + 1 }));
}

/** The next stop of a trip that is under way. */
export function nextStopOf(calls: readonly Call[]): RouteStop | undefined {
  const now = minutesNow();
  const [first] = calls;
  return first && first.min < now ? calls.find(({ min }) => min >= now)?.stop : undefined;
}

export const isInGroup = (stop: RouteStop, stopId: Id) =>
  isSameId(stop.id, stopId) || idsIn(stop.group_ids).includes(String(stopId));

/** The stop from which the trip is shown: the wanted one, a stop of the same name, or the next one. */
export const stopInTrip = (calls: readonly Call[], stopId: Id | undefined): RouteStop | undefined =>
  (stopId !== undefined &&
    (calls.find(({ stop }) => isSameId(stop.id, stopId)) ?? calls.find(({ stop }) => isInGroup(stop, stopId)))
      ?.stop) ||
  nextStopOf(calls);

/** Splits the way of a trip at its current stop. */
export function splitWay(way: readonly LatLng[], calls: readonly Call[], current: Id | undefined) {
  const now = minutesNow();
  const next = calls.findIndex(({ stop, min }) => min > now && !isSameId(stop.id, current));
  const from = calls[Math.max(0, next - 1)];
  if (next < 0 || !from) return { passed: way, ahead: [] };
  const { latitude, longitude } = placeOf(from.stop);
  let nearest = 0;
  let least = Number.POSITIVE_INFINITY;
  way.forEach((point, i) => {
    const away = (point.latitude - latitude) ** 2 + (point.longitude - longitude) ** 2;
    if (away < least) [nearest, least] = [i, away];
  });
  return { passed: way.slice(0, nearest + 1), ahead: way.slice(nearest) };
}
