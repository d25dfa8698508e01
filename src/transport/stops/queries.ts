import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { filledList, from, list, number, record } from "@/services/replies";
import { isSameId } from "@/services/values";
import { unlessRefused } from "@/transport/section";
import type { LatLng } from "@/ui/map";
import {
  type Agency,
  agency,
  found,
  type Id,
  type Line,
  line,
  mapStop,
  route,
  routesOnStop as routesOnStopIn,
  stop,
  stopList,
  vehicles as vehiclesIn,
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

/** All stops, or only the given favourites. */
export const stopsOnMap = (favourites?: readonly Id[]) => ({
  queryKey: ["transport", "stops on map", favourites],
  staleTime: 10 * MINUTE,
  ask: (options: object) => api.transport.stops.getStopsForMap(favourites, options),
  read: unlessRefused(filledList(mapStop)),
  alerts: failures("STOPS"),
});

/** How often vehicles send their position, in milliseconds. */
export const VEHICLES_EVERY = 20_000;

const vehicles = {
  every: VEHICLES_EVERY,
  /** Several parts that open together share one request. */
  staleTime: 5000,
  isQuiet: true,
  read: vehiclesIn,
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
  read: unlessRefused(stop),
  alerts: failures("STOP"),
});

/** All stops of one name. */
export const stopsOfGroup = (groupId: Id) => ({
  queryKey: ["transport", "stops of group", String(groupId)],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getStopsGroup(groupId, options),
  read: unlessRefused(from({ stops: filledList(stop) }, ({ stops }) => stops)),
  alerts: failures("STOPS_GROUP"),
});

/** The same from a list of names. It is always asked for anew. */
export const stopsOfName = (groupId: Id) => ({
  ...stopsOfGroup(groupId),
  queryKey: ["transport", "stops of name", String(groupId)],
  staleTime: 0,
});

/** A line with its trips of today, or of the next seven days. */
export const routeWithTrips = (routeId: Id, ignoreCalendar = false) => ({
  queryKey: ["transport", "route", String(routeId), ignoreCalendar],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.getRoute({ routeId, ignoreCalendar }, options),
  read: unlessRefused(route),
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
  read: unlessRefused(routesOnStopIn),
  alerts: failures("ROUTES_ON_STOP"),
});

/** Stands for the operators that the city doesn't name. */
export const UNKNOWN: Agency = { id: "", name: "" };

export const allLines = {
  queryKey: ["transport", "lines"],
  staleTime: 10 * MINUTE,
  ask: (options: object) => api.transport.stops.getRoutesForList({ page: 0, needAgencies: true }, options),
  read: unlessRefused(
    from(
      record({ status: number }, { routes: list(line), agencies: list(agency) }),
      ({ status, routes, agencies }) => {
        const isKnown = ({ agency_id }: Line) => agencies.some(({ id }) => isSameId(id, agency_id));
        const lines = routes.map((one) => (isKnown(one) ? one : { ...one, agency_id: UNKNOWN.id }));
        return status === 0 ? { lines, agencies } : undefined;
      },
    ),
  ),
  alerts: failures("STOP_TIMES"),
};

/** The names of all stops, in alphabetical order. One entry stands for all stops of that name. */
export const stopNames = {
  queryKey: ["transport", "stop list", "names"],
  staleTime: 10 * MINUTE,
  ask: (page: number, options: object) =>
    api.transport.stops.getStopsForList({ mode: 0, page, limit: 50 }, options),
  read: unlessRefused(stopList),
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
  read: unlessRefused(stopList),
  alerts: failures("STOPS"),
});

export const searchStops = (text: string) => ({
  queryKey: ["transport", "search stops", text],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.searchStops(text, options),
  read: unlessRefused(from(record({}, { stops: list(found) }), ({ stops }) => stops)),
  alerts: failures("SEARCH_STOPS"),
});

export const searchLines = (text: string) => ({
  queryKey: ["transport", "search lines", text],
  staleTime: MINUTE,
  ask: (options: object) => api.transport.stops.searchRoutes(text, options),
  read: unlessRefused(from(record({}, { routes: list(found) }), ({ routes }) => routes)),
  alerts: failures("SEARCH_ROUTES"),
});
