import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { getTimeFromMinutesFiltered } from "./clock";
import type { RouteWithTrips, Trip } from "./records";
import { arrivalAt, callsOf, nextStopOf, onLaterDay, splitWay, stopInTrip } from "./trip";
import { stopsBehind } from "./trip-panel/departures";

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());
const at = (time: string) => vi.setSystemTime(new Date(`2026-03-10T${time}:00`));

const stops = [1, 2, 3].map((id) => ({
  id,
  name: `Stop ${id}`,
  types: "0",
  lat: "54",
  lng: `17.${id}`,
  group_ids: `${id},${id}0`,
}));
const trip: Trip = {
  id: 5,
  direction_id: 0,
  shape_id: "a",
  times: ["10:00", "10:05", "10:10", "10:20"].map((time, i) => ({
    stop_id: String(i + 1),
    arrival_time: `${time}:00`,
    departure_time: `${time}:00`,
  })),
};
const calls = callsOf({ stops } as unknown as RouteWithTrips, trip);

test.each([
  ["09:59", undefined],
  ["10:00", undefined],
  ["10:01", 2],
  ["10:05", 2],
  ["10:10", 3],
  ["10:11", undefined],
])("at %s the trip's next stop is %s, without the stop that its line doesn't have", (time, id) => {
  at(time);
  expect(nextStopOf(calls)?.id).toBe(id);
});

test("a trip is shown from the wanted stop, or from another one of the same name", () => {
  at("10:01");
  expect([3, "10", 99, undefined].map((id) => stopInTrip(calls, id)?.id)).toEqual([3, 1, 2, 2]);
});

test("tomorrow's trip hasn't passed any stop, however late it is today", () => {
  at("12:00");
  const later = onLaterDay(trip);
  const ahead = callsOf({ stops } as unknown as RouteWithTrips, later);
  expect([stopsBehind(ahead, undefined), nextStopOf(ahead)]).toEqual([0, undefined]);
  const arrival = arrivalAt({ id: 2 }, later) ?? 0;
  expect(getTimeFromMinutesFiltered(arrival)).toBe("10:05");
});

test("after midnight, a trip of the evening goes on where it was", () => {
  const times = ["23:50:00", "23:58:00", "24:06:00"].map((time, i) => ({
    stop_id: i + 1,
    arrival_time: time,
    departure_time: time,
  }));
  const late = { ...trip, day: "2026-03-09", times };
  at("00:02");
  const underWay = callsOf({ stops } as unknown as RouteWithTrips, late);
  expect(nextStopOf(underWay)?.id).toBe(3);
  expect(underWay.map(({ min }) => getTimeFromMinutesFiltered(min))).toEqual(["23:50", "23:58", "00:06"]);
  expect(arrivalAt({ id: 3 }, late)).toBe(6);
});

test("the way ahead begins at the current stop", () => {
  const way = [17.1, 17.15, 17.2, 17.25, 17.3].map((longitude) => ({ latitude: 54, longitude }));
  const ahead = (current?: number) => splitWay(way, calls, current).ahead.map(({ longitude }) => longitude);
  at("10:01");
  expect(ahead(2)).toEqual([17.2, 17.25, 17.3]);
  at("12:00");
  expect(ahead()).toEqual([]);
});
