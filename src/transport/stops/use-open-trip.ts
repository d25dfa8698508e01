import { useCallback } from "react";
import type { AlertKey } from "@/i18n";
import { isSameId } from "@/services/values";
import { routeWithTrips } from "./queries";
import type { Id } from "./records";
import { callsOf, onLaterDay, stopInTrip } from "./trip";
import { useOpening } from "./use-views";
import { withTrip } from "./views";

interface Wanted {
  routeId: Id;
  tripId: Id;
  /** The stop from which the trip is shown. */
  stopId?: Id;
  isLaterDay?: boolean;
}

/** The message if the line doesn't have the trip. */
const unknown: AlertKey = "BUS_STOPS_ROUTE_NETWORK_UNKNOWN_ERROR";

/** Shows a trip on the map. */
export function useOpenTrip() {
  const opening = useOpening();
  return useCallback(
    ({ routeId, tripId, stopId, isLaterDay }: Wanted) =>
      opening(routeWithTrips(routeId, isLaterDay), (route, views) => {
        const known = route.trips.find(({ id }) => isSameId(id, tripId));
        if (!known) throw new Error(unknown);
        const trip = isLaterDay ? onLaterDay(known) : known;
        return withTrip(views, { kind: "trip", route, trip, from: stopInTrip(callsOf(route, trip), stopId) });
      }),
    [opening],
  );
}
