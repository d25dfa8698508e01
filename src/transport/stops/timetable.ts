import { DateTime } from "luxon";
import { addZero } from "@/services/text";
import { compareTexts } from "@/services/values";
import type { Departure, Id, Line, Stop } from "./records";

/** The minutes since midnight for a time such as "13:05:00". Seconds are ignored. */
export const getMinutes = (time = "") => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return 60 * hours + minutes;
};

/** The current time in minutes since midnight. */
export const minutesNow = () => getMinutes(DateTime.now().toFormat("HH:mm"));

/** In minutes. */
export const DAY = 24 * 60;

/** When the day of a timetable began, in minutes after today's midnight: below 0 if midnight has passed since. */
export const midnightOf = ({ day }: { day?: string }) =>
  day ? Math.round(DateTime.fromISO(day).diff(DateTime.now().startOf("day"), "days").days) * DAY : 0;

/** Formats minutes as a time of day: 1445 is 00:05, and -5 is 23:55. */
export function getTimeFromMinutesFiltered(minutes: number) {
  const ofDay = ((minutes % DAY) + DAY) % DAY;
  return `${addZero(Math.floor(ofDay / 60))}:${addZero(ofDay % 60)}`;
}

/** After midnight, the server's hours go on past 24. */
const fixOver24h = (time: string) => {
  const [hours = "", ...rest] = time.split(":");
  return Number(hours) > 23 ? [addZero(Number(hours) - 24), ...rest].join(":") : time;
};

/** HH:MM of a server's time. */
export const clockTime = (time = "") => fixOver24h(time).slice(0, 5);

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
