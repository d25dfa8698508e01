import { expect, test } from "vitest";
import type { RouteWithTrips, Stop, Trip, Vehicle } from "./records";
import { nameOf, titleOf, type View, withOtherStop, withTrip } from "./views";

const stop = (id: number, isBalloon = true): View => ({ kind: "stop", stop: { id } as Stop, isBalloon });
const trip = { kind: "trip", route: {} as RouteWithTrips, trip: { id: 1 } as Trip } as const;
const departures: View = { kind: "departures" };
const vehicle: View = { kind: "vehicle", vehicle: {} as Vehicle };
const tripStop: View = { kind: "trip stop", stop: { id: 7 } as Stop };
const kinds = (views: readonly View[]) => views.map(({ kind }) => kind).join(" > ");

test.each<[string, View[], string]>([
  ["a balloon stays below the trip", [stop(1)], "stop > trip"],
  ["a sheet goes with its stop", [stop(1, false)], "trip"],
  ["a vehicle stays below its own trip", [vehicle], "vehicle > trip"],
  ["full departures close", [stop(1), departures], "stop > trip"],
  ["another trip takes the place of the first", [vehicle, trip, tripStop, departures], "trip"],
  ["a list of stops stays", [{ kind: "stop group", stops: [] }, stop(1, false)], "stop group > trip"],
])("opening a trip: %s", (_, before, after) => expect(kinds(withTrip(before, trip))).toBe(after));

test("another stop of the same name replaces the open one in any view", () => {
  const change: View = { kind: "stop switch", stops: [] };
  const other = { id: 2 } as Stop;
  expect(withOtherStop([stop(1), departures, change], other)).toEqual([stop(2), departures]);
  expect(withOtherStop([stop(1), trip, tripStop, departures, change], other)).toEqual([
    stop(1),
    trip,
    { kind: "trip stop", stop: other },
    departures,
  ]);
  expect(withOtherStop([change], other)).toEqual([stop(2, false)]);
});

test.each<[View[], string | false, string | undefined]>([
  [[], false, undefined],
  [[stop(1)], false, "Stop on Map"],
  [[stop(1), departures], "all_departures", "Stop Departures"],
  [[stop(1), trip, tripStop], false, "Route on Map"],
  [[{ kind: "stop switch", stops: [] }], "stop_group_detailed_title", "Stop Group Switch"],
  [[stop(1), { kind: "stop switch", stops: [] }], false, "Stop Group Switch"],
  [[{ kind: "line", route: {} as RouteWithTrips }, trip], false, "Route on Map"],
  [[{ kind: "stop group", stops: [] }, trip], false, "Route on Map"],
])("the header shows the title of the open view: %j", (views, title, name) =>
  expect([titleOf(views), nameOf(views)]).toEqual([title, name]),
);
