import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { unlessRefused } from "@/transport/section";
import {
  type Agency,
  type Id,
  type Line,
  type MapStop,
  type RouteReply,
  type RoutesOnStopReply,
  routeIn,
  routesOnStopIn,
  type StopReply,
  stopIn,
  type VehiclesReply,
  vehiclesIn,
} from "./records";

/** What the transport server is asked. Parts that show an answer take it to `useAnswer`, others to `fetchAnswer`. */

const MINUTE = 60_000;

type Wanted = "STOPS" | "STOP" | "STOPS_GROUP" | "ROUTE" | "ROUTES_ON_STOP" | "STOP_TIMES";

const failures = (about: Wanted): [failed: AlertKey, nothing: AlertKey] => [
  `BUS_STOPS_${about}_NETWORK_FAILED_ERROR`,
  `BUS_STOPS_${about}_NETWORK_UNKNOWN_ERROR`,
];

type MapRow = [id: Id, name: string, lng: Id, lat: Id, types: string];

/** All stops, or only some favourites. */
export const stopsOnMap = (favourites?: readonly Id[]) => ({
  queryKey: ["transport", "stops on map", favourites],
  staleTime: 10 * MINUTE,
  ask: (options: object) => api.transport.stops.getStopsForMap(favourites, options),
  read: unlessRefused((rows: MapRow[]) =>
    rows.length > 0
      ? rows.map(([id, name, lng, lat, types]): MapStop => ({ id, name, lng, lat, types }))
      : undefined,
  ),
  alerts: failures("STOPS"),
});

/** How often vehicles tell where they are. */
export const VEHICLES_EVERY = 20_000;

const vehicles = {
  every: VEHICLES_EVERY,
  isQuiet: true,
  read: (reply: VehiclesReply) => (typeof reply === "object" ? vehiclesIn(reply) : undefined),
  alerts: failures("STOPS"),
};

export const vehiclesOnMap = {
  ...vehicles,
  queryKey: ["transport", "vehicles"],
  ask: (options: object) => api.transport.stops.getVehiclesOnMap(options),
};

export const vehiclesOfTrip = (tripId: Id) => ({
  ...vehicles,
  queryKey: ["transport", "vehicles", String(tripId)],
  ask: (options: object) => api.transport.stops.getVehicleOnMap(tripId, options),
});

export const stopWithDepartures = (stopId: Id) => ({
  queryKey: ["transport", "stop", String(stopId)],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getStop({ stopId }, options),
  read: unlessRefused((reply: StopReply) => (reply.id ? stopIn(reply) : undefined)),
  alerts: failures("STOP"),
});

/** All stops of one name. */
export const stopsOfGroup = (groupId: Id) => ({
  queryKey: ["transport", "stops of group", String(groupId)],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getStopsGroup(groupId, options),
  read: unlessRefused(({ stops }: { stops?: StopReply[] }) =>
    stops?.length ? stops.map(stopIn) : undefined,
  ),
  alerts: failures("STOPS_GROUP"),
});

/** A line with its trips of today, or of the next seven days. */
export const routeWithTrips = (routeId: Id, ignoreCalendar = false) => ({
  queryKey: ["transport", "route", String(routeId), ignoreCalendar],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getRoute({ routeId, ignoreCalendar }, options),
  read: unlessRefused((reply: RouteReply) => routeIn(reply)),
  alerts: failures("ROUTE"),
});

/** When which line leaves a stop, for seven days. */
export const routesOnStop = (stopId: Id) => ({
  queryKey: ["transport", "routes on stop", String(stopId)],
  staleTime: 60 * MINUTE,
  ask: (options: object) => api.transport.stops.getRoutesOnStop({ stopId }, options),
  read: unlessRefused((reply: RoutesOnStopReply) => routesOnStopIn(reply)),
  alerts: failures("ROUTES_ON_STOP"),
});

export const allLines = {
  queryKey: ["transport", "lines"],
  staleTime: 10 * MINUTE,
  ask: (options: object) => api.transport.stops.getRoutesForList({ page: 0, needAgencies: true }, options),
  read: unlessRefused(
    ({ status, routes = [], agencies = [] }: { status?: number; routes?: Line[]; agencies?: Agency[] }) =>
      status === 0 ? { lines: routes, agencies } : undefined,
  ),
  alerts: failures("STOP_TIMES"),
};
