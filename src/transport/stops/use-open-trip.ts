import { useCallback } from "react";
import { routeWithTrips } from "./questions";
import { type Id, isSame } from "./records";
import { callsOf, stopInTrip } from "./trip";
import { useOpening } from "./use-views";
import { withTrip } from "./views";

interface Wanted {
  routeId: Id;
  tripId: Id;
  /** From where it is looked at. */
  stopId?: Id;
  isLaterDay?: boolean;
}

/** Shows a trip on the map. One that its line doesn't know changes nothing. */
export function useOpenTrip() {
  const opening = useOpening();
  return useCallback(
    ({ routeId, tripId, stopId, isLaterDay }: Wanted) =>
      opening(routeWithTrips(routeId, isLaterDay), (route, views) => {
        const trip = route.trips.find(({ id }) => isSame(id, tripId));
        if (!trip) return views;
        return withTrip(views, { kind: "trip", route, trip, from: stopInTrip(callsOf(route, trip), stopId) });
      }),
    [opening],
  );
}
