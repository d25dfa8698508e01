import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { RouteStop, RouteWithTrips, Trip } from "../records";
import { callsOf } from "../trip";
import { nextTrips, stopsBehind, tripOtherWay } from "./departures";

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());
const at = (time: string) => vi.setSystemTime(new Date(`2026-03-10T${time}:00`));

/** The stops 11, 12, 13 are on the way there; 21, 22, 23 are across the street, on the way back. */
const stops = [11, 12, 13, 21, 22, 23].map((id) => ({
  id,
  name: `Stop ${id}`,
  group_ids: `1${id % 10},2${id % 10}`,
})) as RouteStop[];
const trip = (id: number, direction_id: number, first: number, times: string, is_today = 1, delay = 0) =>
  ({
    id,
    direction_id,
    times: times.split(" ").map((time, i) => ({
      stop_id: String(first + i),
      departure_time: `${time}:00`,
      is_today,
      delay,
    })),
  }) as Trip;
const there = [trip(1, 0, 11, "10:00 10:10 10:20"), trip(2, 0, 11, "11:00 11:10 11:20", 1, 60)];
const back = [trip(3, 1, 21, "10:05 10:15 10:25"), trip(4, 1, 21, "12:00 12:10 12:20", 0)];
const route = { trips: [...there, ...back], stops } as RouteWithTrips;

test("the trip on show has the live times of its vehicle", () => {
  at("10:10");
  const live = trip(1, 0, 11, "10:02 10:12 10:22", 1, 120);
  const seen = nextTrips(route, live, 12).map(({ trip: { id }, min, late }) => [id, min % 60, late]);
  expect(seen).toEqual([
    [1, 12, 2],
    [2, 10, 1],
  ]);
});

test("a trip that ends at the stop doesn't leave from it", () => {
  at("10:00");
  const short = trip(5, 0, 11, "10:20 10:30");
  const seen = nextTrips({ ...route, trips: [short, ...there] }, there[0] as Trip, 12);
  expect(seen.map(({ trip: { id } }) => id)).toEqual([1, 2]);
});

test.each([
  ["from across the street", "10:10", 12, [3, 22]],
  ["elsewhere, once today's have left here", "10:18", 12, [3, 23]],
  ["as planned for another day, once all have left", "10:30", 12, [4, 21]],
  ["the first one, when none is to come", "23:00", 12, [3, 21]],
])("the other way: %s", (_, time, from, found) => {
  at(time);
  const other = tripOtherWay(route, there[0] as Trip, stops.find(({ id }) => id === from) as RouteStop);
  expect([other?.trip.id, other?.stop.id]).toEqual(found);
});

test.each([
  ["the user gets on at the seventh stop", "09:00", 7, 4],
  ["the fourth one is", "09:00", 4, 0],
  ["it hasn't begun", "09:00", undefined, 0],
  ["it has ended", "12:00", undefined, 7],
])("folded stops when %s", (_, time, current, hidden) => {
  at(time);
  const long = [...Array(10).keys()].map((i) => ({ id: i + 1, name: "" })) as RouteStop[];
  const times = long.map((_, i) => `10:0${i}`).join(" ");
  expect(stopsBehind(callsOf({ stops: long } as RouteWithTrips, trip(9, 0, 1, times)), current)).toBe(hidden);
});
