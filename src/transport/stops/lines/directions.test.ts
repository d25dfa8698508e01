import { expect, test } from "vitest";
import type { RouteWithTrips } from "../records";
import { directionsOf } from "./directions";

test("a direction is named after its longest trip, and has all trips with several stops", () => {
  const trip = (id: number, direction_id: number, ...stops: number[]) => ({
    id,
    direction_id,
    times: stops.map((stop_id) => ({ stop_id })),
  });
  const route = {
    stops: [1, 2, 3].map((id) => ({ id, name: `Stop ${id}` })),
    trips: [trip(1, 1, 3, 2), trip(2, 0, 1, 2, 3), trip(3, 0, 2, 9, 3), trip(4, 1, 3, 2, 9), trip(5, 0, 1)],
  } as unknown as RouteWithTrips;
  expect(directionsOf(route)).toEqual([
    { id: 1, tripId: 4, tripIds: [1, 4], from: "Stop 3", to: "9" },
    { id: 0, tripId: 2, tripIds: [2, 3], from: "Stop 1", to: "Stop 3" },
  ]);
});
