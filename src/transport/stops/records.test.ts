import { expect, test } from "vitest";
import { idsIn, routeIn, type StopListReply, type StopReply, stopIn, stopListIn } from "./records";

test("a reply may leave out what there is none of, or write null for it, and numbers as texts", () => {
  const bare = {
    id: 7,
    group_ids: null,
    routes: null,
    times: null,
    timesFields: null,
  } as unknown as StopReply;
  expect(stopIn(bare)).toEqual({ id: 7, routes: [], times: [] });
  expect([idsIn("12,13"), idsIn(12), idsIn(undefined)[1]]).toEqual([["12", "13"], ["12"], undefined]);
  const route = { id: "5", short_name: "5" };
  expect(routeIn({ route, trips: undefined, shapes: null as never })).toEqual({
    route,
    stops: [],
    trips: [],
    shapes: {},
  });
  const list = {
    status: "0",
    routes: [route],
    departureFields: ["route_id", "delay", "is_next", "has_gps", "last_stop"],
    stops: [
      {
        id: 1,
        departures: [
          [5, "0:07", "1", "0", "Port"],
          [5, "0:09", "0", "1", "Port"],
        ],
      },
      { id: 2, departures: null },
    ],
  } as unknown as StopListReply;
  expect(stopListIn(list)).toMatchObject([
    { name: "", departures: [{ has_gps: false }] },
    { name: "", departures: [] },
  ]);
});
