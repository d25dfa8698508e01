import { encode } from "js-base64";
import { Common, settings } from "@/common";
import { httpRequest, type RequestOptions, type WithChanges } from "../http";
import { address, at, type Id, ifSet, oneIfSet, type Query } from "./address";
import type { Fields } from "./client";

/** The transport server identifies the app, not the user. */
const requestConfig = { headers: { Authorization: `Bearer ${settings.transportToken}` } };

const get = (path: string, { query, ...options }: RequestOptions & { query?: Query } = {}) =>
  httpRequest<unknown>({
    url: settings.transport + address(path, { besrv: Common.debugSrv, ...query }),
    ...options,
    ...requestConfig,
  });

const post = (path: string, fields: Fields, options: RequestOptions & WithChanges) =>
  httpRequest<unknown>({
    method: "POST",
    url: settings.transport + path,
    body: { ...fields, besrv: Common.debugSrv },
    ...options,
    ...requestConfig,
  });

/** The first request gets everything; the next ones, with the key from the last reply, only what has changed. */
const feed = (name: string) => ({
  getInitial: (options?: RequestOptions) => get(`/${name}/initial`, options),
  getUpdate: (key: Id, options?: RequestOptions) => get(`/${name}/update`, { query: { key }, ...options }),
});

/** The list of stops: filtered by text and agency, by distance, or the favourites. */
type StopsMode = 0 | 1 | 2;

interface StopConditions {
  text?: string;
  agencyId?: Id;
  mode: StopsMode;
  favorites?: readonly Id[];
  /** The user's position. */
  lat?: number;
  lng?: number;
  page: number;
  /** The size of a page; false for all stops. */
  limit?: number | false;
  needAgencies?: boolean;
  /** Lists each platform separately. */
  ungrouped?: boolean;
}

const stops = {
  /** With the user's position, the stop comes with its distance. */
  getStop: ({ stopId, lat, lng }: { stopId: Id; lat?: number; lng?: number }, options?: RequestOptions) =>
    get(at`/buses/stop/${stopId}`, { query: lat && lng ? { lat, lng } : {}, ...options }),
  getStopsGroup: (groupId: Id, options?: RequestOptions) => get(at`/buses/stops-group/${groupId}`, options),
  getStopsForMap: (favorites: readonly Id[] = [], options?: RequestOptions) =>
    get("/buses/stops-on-map", {
      query: { favorites: favorites.length > 0 ? favorites : undefined },
      ...options,
    }),
  searchStops: (text: string, options?: RequestOptions) =>
    get("/buses/stops-search", { query: { q: text }, ...options }),
  searchRoutes: (text: string, options?: RequestOptions) =>
    get("/buses/routes-search", { query: { q: text }, ...options }),
  getStopsForList: (wanted: StopConditions, options?: RequestOptions) => {
    const { text = "", agencyId, mode, favorites = [], lat = false, lng = false } = wanted;
    const { page, limit = 10, needAgencies, ungrouped } = wanted;
    return get(ungrouped ? "/buses/stops-ungrouped" : "/buses/stops", {
      query: {
        page,
        need_agencies: oneIfSet(needAgencies),
        agency_id: ifSet(agencyId),
        q: ifSet(text.trim()),
        ...(mode > 0 && { lat, lng, mode }),
        ...(mode === 2 && { favorites }),
        limit,
      },
      ...options,
    });
  },
  getRoutesForList: (
    wanted: { text?: string; mode?: number; page: number; agencyId?: Id; needAgencies?: boolean },
    options?: RequestOptions,
  ) =>
    get("/buses/routes", {
      query: {
        page: wanted.page,
        q: ifSet(wanted.text?.trim()),
        mode: ifSet(wanted.mode),
        agency_id: wanted.agencyId,
        need_agencies: oneIfSet(wanted.needAgencies),
      },
      ...options,
    }),
  getRoute: (
    wanted: { routeId: Id; ignoreCalendar?: boolean; ignoreRealtime?: boolean },
    options?: RequestOptions,
  ) =>
    get(at`/buses/route/${wanted.routeId}`, {
      query: { ignore_calendar: oneIfSet(wanted.ignoreCalendar), ignore_rt: oneIfSet(wanted.ignoreRealtime) },
      ...options,
    }),
  getRouteOnStop: (
    { stopId, routeId, directionId }: { stopId: Id; routeId: Id; directionId?: Id },
    options?: RequestOptions,
  ) =>
    get("/buses/route-on-stop", {
      query: { stop_id: stopId, route_id: routeId, direction_id: directionId },
      ...options,
    }),
  getRoutesOnStop: ({ stopId, directionId }: { stopId: Id; directionId?: Id }, options?: RequestOptions) =>
    get("/buses/routes-on-stop", { query: { stop_id: stopId, direction_id: directionId }, ...options }),
  getVehiclesOnMap: (options?: RequestOptions) => get("/buses/gps-positions", options),
  getVehicleOnMap: (tripId: Id, options?: RequestOptions) =>
    get("/buses/gps-positions", { query: { trip_id: tripId }, ...options }),
};

export const transport = {
  requestConfig,
  get,
  post,
  stops,
  parkings: feed("parkings"),
  cars: feed("cars"),

  /** Places are "latitude,longitude"; `extra` is a further piece of the planner's query. */
  getZevedRoute: (
    { from, to, extra = "" }: { from: string; to: string; extra?: string },
    options?: RequestOptions,
  ) =>
    post(
      "/cars/planner",
      { params: encode(`?fromPlace=${from}&toPlace=${to}&locale=pl&numItineraries=10${extra}`) },
      { changes: false, ...options },
    ),
  /** Encoded twice: the server decodes it twice. */
  logPlanner: (plan: unknown, options?: RequestOptions) =>
    post(
      "/buses/log_planner",
      { data: encode(encode(JSON.stringify(plan))) },
      { changes: false, ...options },
    ),
};
