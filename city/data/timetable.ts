import type { DateTime } from "luxon";
import { bearing, type Point } from "../morvik/geometry";
import { busNetwork, type Course } from "./bus-network";

const HOUR = 3600;
const DAY = 24 * HOUR;

/** A trip of one vehicle. Times are seconds after midnight of the requested day. */
export interface Trip {
  id: number;
  course: Course;
  /** When it leaves its first stop. */
  start: number;
  /** The day on which its service began, as YYYYMMDD. */
  date: string;
}

/** The minutes between two vehicles, by hour of the day. */
const workday: [from: number, every: number][] = [
  [4.6, 30],
  [6, 12],
  [9, 20],
  [14, 12],
  [18, 20],
  [21, 30],
  [24.4, 0],
];
const weekend: typeof workday = [
  [5.3, 40],
  [8, 24],
  [20, 40],
  [24.4, 0],
];
/** A night belongs to the day before. */
const night: typeof workday = [
  [23.25, 30],
  [28.5, 0],
];

/** The times at which the vehicles of a course leave the first stop. */
function startsOf({ line, direction }: Course, weekday: number): number[] {
  const plan = line.isNight ? night : weekday > 5 ? weekend : workday;
  const starts: number[] = [];
  const shift = ((line.id * 7 + direction * 5) % 12) * 60;
  plan.forEach(([from, every], i) => {
    const end = (plan[i + 1]?.[0] ?? 0) * HOUR;
    const first = Math.max(from * HOUR + shift, (starts.at(-1) ?? 0) + every * 60);
    if (every) for (let at = first; at < end; at += every * 60) starts.push(at);
  });
  return starts;
}

const lengthOf = ({ stops }: Course) => stops.at(-1)?.seconds ?? 0;

/** The trips that began on a day; their times run on past 24:00. */
function beganOn(course: Course, day: DateTime): Trip[] {
  const number = Math.floor(day.toMillis() / 1000 / DAY) % 10_000;
  return startsOf(course, day.weekday).map((start, i) => ({
    id: number * 100_000 + course.line.id * 1000 + course.direction * 500 + i,
    course,
    start,
    date: day.toFormat("yyyyMMdd"),
  }));
}

/** All trips of a calendar day, including those that began last night and the first of the coming night. */
export function tripsOf(course: Course, now: DateTime): Trip[] {
  const today = now.startOf("day");
  const leftOver = beganOn(course, today.minus({ days: 1 }))
    .map((trip) => ({ ...trip, start: trip.start - DAY }))
    .filter(({ start }) => start + lengthOf(course) > 0);
  return [...leftOver, ...beganOn(course, today)];
}

/** The delay of a trip in seconds; below 0 if it is early. */
export function delayOf({ id, course, start }: Trip, now: DateTime): number {
  const since = clock(now) - start;
  if (since < -600 || since > lengthOf(course) + 900) return 0;
  const chance = (id * 7919) % 100;
  return chance < 55 ? (chance % 40) - 20 : chance < 88 ? 60 + (chance - 55) * 9 : -30 - (chance - 88) * 5;
}

/** Some vehicles have no transmitter. */
export const isTracked = (trip: Trip, now: DateTime) => {
  const since = clock(now) - trip.start;
  return trip.id % 17 !== 3 && since > -600 && since < lengthOf(trip.course) + 900;
};

export const clock = (now: DateTime) => now.hour * HOUR + now.minute * 60 + now.second;

/** A moment of the timetable, in milliseconds. */
export const timeOn = (day: DateTime, seconds: number) => day.startOf("day").plus({ seconds }).toMillis();

/** Times before midnight are written as 00:00:00. */
export function timeText(seconds: number) {
  const whole = Math.max(0, Math.round(seconds));
  return [whole / HOUR, (whole / 60) % 60, whole % 60]
    .map((part) => String(Math.floor(part)).padStart(2, "0"))
    .join(":");
}

/** All vehicles that are running now, with their positions. */
export function vehicles(now: DateTime) {
  return busNetwork().lines.flatMap(({ courses }) =>
    courses.flatMap((course) =>
      tripsOf(course, now).flatMap((trip) => {
        const place = isTracked(trip, now) && placeOf(trip, now);
        return place ? [{ trip, ...place }] : [];
      }),
    ),
  );
}

function placeOf(trip: Trip, now: DateTime) {
  const { stops, way, metres } = trip.course;
  const since = clock(now) + now.millisecond / 1000 - trip.start - delayOf(trip, now);
  const next = stops.findIndex(({ seconds }) => seconds > since);
  const [from, to] = [stops[next - 1], stops[next]];
  if (!from || !to) return;
  const part = (since - from.seconds) / (to.seconds - from.seconds);
  const along = from.metres + part * (to.metres - from.metres);
  const i = Math.max(1, firstBeyond(metres, along));
  const [a, b] = [way[i - 1] as Point, way[i] as Point];
  const [start = 0, end = 1] = [metres[i - 1], metres[i]];
  const share = (along - start) / (end - start || 1);
  const heading = 90 - (bearing(a, b) * 180) / Math.PI;
  return {
    at: [a[0] + share * (b[0] - a[0]), a[1] + share * (b[1] - a[1])] as Point,
    heading: Math.round((heading + 360) % 360),
  };
}

function firstBeyond(sorted: readonly number[], value: number) {
  let [low, high] = [0, sorted.length - 1];
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((sorted[middle] as number) < value) low = middle + 1;
    else high = middle;
  }
  return low;
}
