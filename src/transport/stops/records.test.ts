import { afterEach, expect, test, vi } from "vitest";
import {
  idsIn,
  type RoutesOnStopReply,
  routeIn,
  routesOnStopIn,
  type StopListReply,
  type StopReply,
  stopIn,
  stopListIn,
} from "./records";

afterEach(() => vi.useRealTimers());

test("a reply may leave out empty fields or send null, and send numbers as texts", () => {
  const bare = {
    id: 7,
    group_ids: null,
    routes: null,
    times: null,
    timesFields: null,
  } as unknown as StopReply;
  expect(stopIn(bare)).toEqual({ id: 7, day: expect.any(String), routes: [], times: [] });
  expect([idsIn("12,13"), idsIn(12), idsIn(undefined)[1]]).toEqual([["12", "13"], ["12"], undefined]);
  const route = { id: "5", short_name: "5" };
  expect(routeIn({ route, trips: undefined, shapes: null as never })).toEqual({
    route,
    stops: [],
    trips: [],
    shapes: {},
  });
  expect(routeIn({ route: { id: 5, short_name: null as never } })?.route.short_name).toBe("");
  const timetable = {
    stop: { id: 7 },
    tripFields: ["id", "time"],
    routes: [
      {
        route,
        trips: {
          "20260310": [
            [1, null],
            [2, "07:05:00"],
          ],
        },
      },
    ],
  } as RoutesOnStopReply;
  expect(routesOnStopIn(timetable)?.[0]?.trips).toEqual({ "20260310": [{ id: 2, time: "07:05:00" }] });
  expect(routesOnStopIn({ stop: { id: 7 }, routes: null })).toEqual([]);
  const list = {
    status: "0",
    routes: [route],
    departureFields: ["route_id", "delay", "is_next", "has_gps", "last_stop"],
    stops: [
      {
        id: 1,
        departures: [
          [5, "1:08", "1", "0", "Port"],
          [5, "0:09", "0", "1", "Port"],
        ],
      },
      { id: 2, departures: null },
    ],
  } as unknown as StopListReply;
  vi.setSystemTime(100 * 60_000);
  expect(stopListIn(list)).toMatchObject([
    { name: "", departures: [{ line: route, destination: "Port", has_gps: false, leavesAt: 168 }] },
    { name: "", departures: [] },
  ]);
});
