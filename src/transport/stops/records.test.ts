import { DateTime } from "luxon";
import { afterEach, expect, test, vi } from "vitest";
import { route, routesOnStop, stop, stopList, vehicles } from "./records";

afterEach(() => vi.useRealTimers());

const line = { id: 5, short_name: "5" };
/** As other servers write the same. */
const bare = { id: "5", short_name: 5 };

test("a reply may leave out fields, send nothing in other words, and numbers as texts", () => {
  const faults: string[] = [];
  expect(stop({ id: 7, group_ids: 12, routes: null, times: "", timesFields: false }, faults)).toMatchObject({
    ...{ id: 7, name: "", types: "", group_ids: "12", routes: [], times: [] },
  });
  expect(route({ route: line, trips: undefined, shapes: null }, faults)).toMatchObject({
    ...{ route: line, stops: [], trips: [], shapes: {} },
  });
  expect(route({ route: { id: 5, short_name: null } }, faults)?.route.short_name).toBe("");
  expect(routesOnStop({ stop: { id: 7 }, routes: null }, faults)).toEqual([]);
  expect(
    vehicles({ fields: ["lat", "lng", "isTram"], buses: { 0: ["54.6", 17, "0"] } }, faults),
  ).toMatchObject({
    vehicles: [{ lat: 54.6, lng: 17, isTram: false }],
    times: undefined,
  });
  expect(faults).toEqual([]);
});

test("rows become records, without those that lack what is needed", () => {
  const faults: string[] = [];
  const trips = { "20260310": [[1, null], { 0: 2, 1: "07:05:00" }] };
  const timetable = { stop: { id: 7 }, tripFields: ["id", "time"], routes: [{ route: line, trips }] };
  expect(routesOnStop(timetable, faults)?.[0]?.trips).toEqual({ "20260310": [{ id: 2, time: "07:05:00" }] });
  expect(faults).toEqual([".routes[0].trips.20260310[0]: a row without time"]);

  const way = route(
    {
      route: line,
      tripFields: ["id", "times"],
      tripTimesFields: ["departure_time", "stop_id", "is_today"],
      trips: [[9, [["07:05:00", 7, "1"]]]],
      shapes: { a: [1700, 5460] },
      shapesMultipler: "100",
    },
    [],
  );
  expect(way).toMatchObject({
    trips: [{ id: 9, times: [{ stop_id: 7, departure_time: "07:05:00", is_today: 1 }] }],
    shapes: { a: [{ latitude: 54.6, longitude: 17 }] },
  });
});

test("the time left until a departure becomes a fixed time", () => {
  vi.setSystemTime(100 * 60_000);
  const list = {
    status: "0",
    routes: [bare],
    departureFields: ["route_id", "trip_id", "delay", "is_next", "has_gps", "last_stop", "time"],
    stops: [
      {
        id: 1,
        departures: [
          [5, 1, "1:08", "1", "0", "Port"],
          [5, 2, "0:09", "0", "1", "Port"],
          [5, 3, "", "1", "1", "Port", DateTime.fromMillis(130 * 60_000).toFormat("HH:mm")],
        ],
      },
      { id: 2, departures: null },
    ],
  };
  expect(stopList(list, [])).toMatchObject([
    {
      name: "",
      departures: [
        { line: { short_name: "5" }, destination: "Port", has_gps: false, leavesAt: 168 },
        { trip_id: 3, leavesAt: 130 },
      ],
    },
    { name: "", departures: [] },
  ]);
});
