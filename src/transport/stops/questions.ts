import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { isSameId, withoutNulls } from "@/services/values";
import { unlessRefused } from "@/transport/section";
import type { LatLng } from "@/ui/map";
import {
  type Agency,
  type Found,
  type Id,
  type Line,
  type MapStop,
  type RouteReply,
  type RoutesOnStopReply,
  routeIn,
  routesOnStopIn,
  type StopListReply,
  type StopReply,
  stopIn,
  stopListIn,
  type VehiclesReply,
  vehiclesIn,
} from "./records";

/** The requests to the transport server. Components pass them to `useAnswer`, functions to `fetchAnswer`. */

const MINUTE = 60_000;

type Wanted =
  | "STOPS"
  | "SEARCH_STOPS"
  | "SEARCH_ROUTES"
  | "STOP"
  | "STOPS_GROUP"
  | "ROUTE"
  | "ROUTES_ON_STOP"
  | "STOP_TIMES";

const failures = (about: Wanted): [failed: AlertKey, nothing: AlertKey] => [
  `BUS_STOPS_${about}_NETWORK_FAILED_ERROR`,
  `BUS_STOPS_${about}_NETWORK_UNKNOWN_ERROR`,
];

type MapRow = [id: Id, name: string, lng: Id, lat: Id, types: string];

/** All stops, or only the given favourites. */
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

/** How often vehicles send their position, in milliseconds. */
export const VEHICLES_EVERY = 20_000;

const vehicles = {
  every: VEHICLES_EVERY,
  /** Several parts that open together share one request. */
  staleTime: 5000,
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

/** The same from a list of names. It is always asked for anew, and an empty answer is an error. */
export const stopsOfName = (groupId: Id) => ({
  ...stopsOfGroup(groupId),
  queryKey: ["transport", "stops of name", String(groupId)],
  staleTime: 0,
  read: unlessRefused(({ stops }: { stops?: StopReply[] | null }) => (stops ?? []).map(stopIn)),
});

/** A line with its trips of today, or of the next seven days. */
export const routeWithTrips = (routeId: Id, ignoreCalendar = false) => ({
  queryKey: ["transport", "route", String(routeId), ignoreCalendar],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getRoute({ routeId, ignoreCalendar }, options),
  read: unlessRefused((reply: RouteReply) => routeIn(reply)),
  alerts: failures("ROUTE"),
});

/** A line with all trips of its timetable. */
export const lineWithTrips = (lineId: Id) => ({
  ...routeWithTrips(lineId),
  queryKey: ["transport", "line", String(lineId)],
  staleTime: 5 * MINUTE,
  ask: (options: object) =>
    api.transport.stops.getRoute({ routeId: lineId, ignoreCalendar: true, ignoreRealtime: true }, options),
});

/** The departures of all lines from a stop, for seven days. */
export const routesOnStop = (stopId: Id) => ({
  queryKey: ["transport", "routes on stop", String(stopId)],
  staleTime: 60 * MINUTE,
  ask: (options: object) => api.transport.stops.getRoutesOnStop({ stopId }, options),
  read: unlessRefused((reply: RoutesOnStopReply) => routesOnStopIn(reply)),
  alerts: failures("ROUTES_ON_STOP"),
});

/** Stands for the operators that the city doesn't name. */
export const UNKNOWN: Agency = { id: "", name: "" };

export const allLines = {
  queryKey: ["transport", "lines"],
  staleTime: 10 * MINUTE,
  ask: (options: object) => api.transport.stops.getRoutesForList({ page: 0, needAgencies: true }, options),
  read: unlessRefused((reply: { status?: number; routes?: Line[]; agencies?: Agency[] }) => {
    const { status, routes = [], agencies = [] } = withoutNulls(reply);
    const isKnown = ({ agency_id }: Line) => agencies.some(({ id }) => isSameId(id, agency_id));
    const lines = routes.map((line) => (isKnown(line) ? line : { ...line, agency_id: UNKNOWN.id }));
    return Number(status) === 0 ? { lines, agencies } : undefined;
  }),
  alerts: failures("STOP_TIMES"),
};

/** The names of all stops, in alphabetical order. One entry stands for all stops of that name. */
export const stopNames = {
  queryKey: ["transport", "stop list", "names"],
  staleTime: 10 * MINUTE,
  ask: (page: number, options: object) =>
    api.transport.stops.getStopsForList({ mode: 0, page, limit: 50 }, options),
  read: unlessRefused((reply: StopListReply) => stopListIn(reply)),
  alerts: failures("STOPS"),
  shortPage: 9,
};

/** The stops around a place with their next departures. */
export const stopsAround = ({ latitude, longitude }: LatLng) => ({
  ...stopNames,
  queryKey: ["transport", "stop list", "around", latitude, longitude],
  staleTime: MINUTE,
  ask: (page: number, options: object) =>
    api.transport.stops.getStopsForList(
      { mode: 1, lat: latitude, lng: longitude, page, limit: false, ungrouped: true },
      options,
    ),
});

/** The favourites with their next departures. */
export const favouriteStops = (favorites: readonly Id[]) => ({
  queryKey: ["transport", "stop list", "favourites"],
  ask: (options: object) =>
    api.transport.stops.getStopsForList(
      { mode: 2, favorites, page: 0, limit: false, ungrouped: true },
      options,
    ),
  read: unlessRefused((reply: StopListReply) => stopListIn(reply)),
  alerts: failures("STOPS"),
});

export const searchStops = (text: string) => ({
  queryKey: ["transport", "search stops", text],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.searchStops(text, options),
  read: unlessRefused(({ stops }: { stops?: Found[] | null }) => stops ?? []),
  alerts: failures("SEARCH_STOPS"),
});

export const searchLines = (text: string) => ({
  queryKey: ["transport", "search lines", text],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.searchRoutes(text, options),
  read: unlessRefused(({ routes }: { routes?: Found[] | null }) => routes ?? []),
  alerts: failures("SEARCH_ROUTES"),
});
