import { DateTime } from "luxon";
import { compareTexts } from "@/services/values";
import { getMinutes, midnightOf, minutesNow } from "./clock";
import type { Departure, Id, Line, Stop } from "./records";

/** The vehicle stops only on request. */
export const isOnRequest = (name: string) => name.includes("n/ż");

/** The name without the mark for stops on request, and without the neighbouring town. */
export function filterStopName(name: string) {
  const unmarked = name.replace("n/ż", "");
  return unmarked.startsWith("Brenholm") ? unmarked.slice("Brenholm".length).trim() : unmarked;
}

export interface StopDeparture extends Departure {
  route?: Line;
  destination: string;
  /** Minutes after today's midnight. */
  min: number;
  /** The minutes until the departure; `undefined` once it has left. */
  left?: number;
}

/**
 * The departures of a stop today: first those to come, then those that have left. Without `routeIds`, those of all
 * lines.
 */
export function getDeparturesOfStop(stop: Stop, routeIds: readonly Id[] = []): StopDeparture[] {
  const { times, routes } = stop;
  const now = minutesNow();
  const midnight = midnightOf(stop);
  const lines = new Map(routes.map((route) => [String(route.id), route]));
  const chosen = new Set(routeIds.map(String));
  const all = times
    .filter(({ route_id }) => chosen.size === 0 || chosen.has(String(route_id)))
    .map((departure): StopDeparture => {
      const min = midnight + getMinutes(departure.departure_time);
      return {
        ...departure,
        route: lines.get(String(departure.route_id)),
        destination: departure.last_stop?.name ?? "",
        min,
        left: min > now ? min - now : undefined,
      };
    })
    .sort((a, b) => a.min - b.min);
  return [...all.filter(({ left }) => left), ...all.filter(({ left }) => !left)];
}

/** The destinations from a stop: each line once for each of its ends. */
export function destinationsOfStop(stop: Stop): StopDeparture[] {
  const known = new Map<string, StopDeparture>();
  for (const departure of getDeparturesOfStop(stop)) {
    const key = `${departure.route_id} ${departure.destination}`;
    if (!known.has(key)) known.set(key, departure);
  }
  return [...known.values()].sort(
    (a, b) =>
      compareTexts(a.route?.short_name, b.route?.short_name) || compareTexts(a.destination, b.destination),
  );
}

export interface Minute {
  text: string;
  tripId: Id;
  /** It hasn't left yet. */
  isAhead: boolean;
}

/** The departures of a day by hour. The hours after midnight come last. */
export function prepareRouteScheduleByHours(
  trips: readonly { id: Id; time: string }[],
  isLaterDay: boolean,
): { hour: number; minutes: Minute[] }[] {
  const now = DateTime.now().toFormat("HH:mm");
  const hours = new Map<number, Minute[]>();
  for (const { id, time } of trips) {
    const hour = Number(time.slice(0, 2));
    const minute = { text: time.slice(3, 5), tripId: id, isAhead: isLaterDay || time >= now };
    hours.set(hour, [...(hours.get(hour) ?? []), minute]);
  }
  return [...hours]
    .sort(([a], [b]) => a - b)
    .map(([hour, minutes]) => ({
      hour,
      minutes: minutes.sort((a, b) => Number(a.text) - Number(b.text)),
    }));
}
