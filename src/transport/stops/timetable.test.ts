import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { clockTime, getMinutes, getTimeFromMinutesFiltered } from "./clock";
import type { Stop } from "./records";
import {
  destinationsOfStop,
  filterStopName,
  getDeparturesOfStop,
  prepareRouteScheduleByHours,
} from "./timetable";

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const at = (time: string) => vi.setSystemTime(new Date(`2026-03-10T${time}:30`));

const stop = (...rows: [route: string, time: string, to: string][]): Stop => ({
  id: 1,
  name: "Rynek",
  types: "0",
  lat: 54,
  lng: 17,
  routes: ["5", "10", "2"].map((name) => ({ id: name, short_name: name })),
  times: rows.map(([route_id, departure_time, to], i) => ({
    route_id,
    departure_time,
    trip_id: i,
    direction_id: 0,
    last_stop: { name: to },
  })),
});

test("times after midnight are shown as on a clock", () => {
  expect(["23:59:00", "24:05:00", "25:10", "07:05"].map(clockTime)).toEqual([
    "23:59",
    "00:05",
    "01:10",
    "07:05",
  ]);
  expect([getMinutes("25:10:00"), getTimeFromMinutesFiltered(1505)]).toEqual([1510, "01:05"]);
});

test("names lose the mark for stops on request and the neighbouring town", () => {
  const names = ["Brenholm Dworzec n/ż", "Stary Brenholm", "Rynek"];
  expect(names.map(filterStopName)).toEqual(["Dworzec", "Stary Brenholm", "Rynek"]);
});

test("departures to come are before those that have left, also around midnight", () => {
  const rows = stop(["5", "23:50:00", "Port"], ["2", "24:15:00", "Molo"], ["5", "23:40:00", "Port"]);
  const seen = (routes: string[] = []) =>
    getDeparturesOfStop(rows, routes).map(({ departure_time, left }) => [departure_time.slice(0, 5), left]);
  at("23:45");
  expect(seen()).toEqual([
    ["23:50", 5],
    ["24:15", 30],
    ["23:40", undefined],
  ]);
  expect(seen(["2"])).toEqual([["24:15", 30]]);
  at("23:50");
  expect(seen()[0]).toEqual(["24:15", 25]);
  // Without a network, the timetable of the evening stays on show.
  rows.day = "2026-03-09";
  at("00:05");
  expect(seen()).toEqual([
    ["24:15", 10],
    ["23:40", undefined],
    ["23:50", undefined],
  ]);
});

test("each line has one entry for each of its ends, in alphabetical order", () => {
  at("10:00");
  const rows = stop(
    ["5", "11:00", "Port"],
    ["10", "10:30", "Molo"],
    ["5", "10:05", "Port"],
    ["2", "09:00", "Port"],
  );
  expect(destinationsOfStop(rows).map(({ route, left }) => [route?.short_name, left])).toEqual([
    ["10", 30],
    ["2", undefined],
    ["5", 5],
  ]);
});

test("the timetable goes on after midnight, and greys out only today's past", () => {
  at("14:20");
  const trips = ["14:45", "24:10", "14:05", "14:20"].map((time, id) => ({ id, time: `${time}:00` }));
  const seen = (isLaterDay: boolean) =>
    prepareRouteScheduleByHours(trips, isLaterDay).map(({ hour, minutes }) => [
      hour,
      minutes.map(({ text, isAhead }) => text + (isAhead ? "" : " gone")).join(),
    ]);
  expect(seen(false)).toEqual([
    [14, "05 gone,20,45"],
    [24, "10"],
  ]);
  expect(seen(true)[0]).toEqual([14, "05,20,45"]);
});
