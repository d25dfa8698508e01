import { encode } from "js-base64";
import { Common } from "@/common";
import { address, at, given, type Id, set } from "./address";
import { type Fields, requests, type WhenFocused, withVariant } from "./client";

/** The transport server knows the app, not the person. */
const requestConfig = { headers: { Authorization: `Bearer ${Common.transportServerAccessToken}` } };

const get = (whenFocused: WhenFocused, path: string) =>
  requests.getPure(whenFocused, Common.transportURL + withVariant(path), requestConfig);

const post = (whenFocused: WhenFocused, path: string, fields: Fields) =>
  requests.postPure(
    whenFocused,
    Common.transportURL + path,
    { ...fields, besrv: Common.debugSrv },
    requestConfig,
  );

/** A first request for everything, then what has changed since, by the key that the feed gave. */
const feed = (name: string) => ({
  getInitial: (whenFocused: WhenFocused) => get(whenFocused, `/${name}/initial`),
  getUpdate: (whenFocused: WhenFocused, key: Id) => get(whenFocused, address(`/${name}/update`, { key })),
});

type Coordinate = number | false;

/** The list of stops: filtered by text and agency, by distance, or the favourites. */
export type StopsMode = 0 | 1 | 2;

const stops = {
  getStop: (whenFocused: WhenFocused, stopId: Id, lat: Coordinate = false, lng: Coordinate = false) =>
    get(whenFocused, address(at`/buses/stop/${stopId}`, lat && lng ? { lat, lng } : {})),
  getStopsGroup: (whenFocused: WhenFocused, groupId: Id) =>
    get(whenFocused, at`/buses/stops-group/${groupId}`),
  getStopsForMap: (whenFocused: WhenFocused, favorites: readonly Id[] | false = false) =>
    get(
      whenFocused,
      address("/buses/stops-on-map", {
        favorites: favorites && favorites.length > 0 ? favorites : undefined,
      }),
    ),
  searchStops: (whenFocused: WhenFocused, text: string) =>
    get(whenFocused, address("/buses/stops-search", { q: text })),
  searchRoutes: (whenFocused: WhenFocused, text: string) =>
    get(whenFocused, address("/buses/routes-search", { q: text })),
  getStopsForList: (
    whenFocused: WhenFocused,
    text: string,
    favorites: readonly Id[],
    agencyId: Id | false,
    mode: StopsMode,
    page: number,
    limit: number | false = 10,
    lat: Coordinate = false,
    lng: Coordinate = false,
    needAgencies = false,
    ungrouped = false,
  ) =>
    get(
      whenFocused,
      address(ungrouped ? "/buses/stops-ungrouped" : "/buses/stops", {
        page,
        need_agencies: set(needAgencies),
        agency_id: given(agencyId),
        q: given(text.trim()),
        ...(mode > 0 && { lat, lng, mode }),
        ...(mode === 2 && { favorites }),
        limit,
      }),
    ),
  getRoutesForList: (
    whenFocused: WhenFocused,
    text: string,
    mode: number,
    page: number,
    agencyId: Id | false = false,
    needAgencies = false,
  ) =>
    get(
      whenFocused,
      address("/buses/routes", {
        page,
        q: given(text.trim()),
        mode: mode > 0 ? mode : undefined,
        agency_id: agencyId === false ? undefined : agencyId,
        need_agencies: set(needAgencies),
      }),
    ),
  getRoute: (whenFocused: WhenFocused, routeId: Id, ignoreCalendar = false, ignoreRealtime = false) =>
    get(
      whenFocused,
      address(at`/buses/route/${routeId}`, {
        ignore_calendar: set(ignoreCalendar),
        ignore_rt: set(ignoreRealtime),
      }),
    ),
  getRouteOnStop: (whenFocused: WhenFocused, stopId: Id, routeId: Id, directionId: Id | false = false) =>
    get(
      whenFocused,
      address("/buses/route-on-stop", {
        stop_id: stopId,
        route_id: routeId,
        direction_id: directionId === false ? undefined : directionId,
      }),
    ),
  getRoutesOnStop: (whenFocused: WhenFocused, stopId: Id, directionId: Id | false = false) =>
    get(
      whenFocused,
      address("/buses/routes-on-stop", {
        stop_id: stopId,
        direction_id: directionId === false ? undefined : directionId,
      }),
    ),
  getVehiclesOnMap: (whenFocused: WhenFocused) => get(whenFocused, "/buses/gps-positions"),
  getVehicleOnMap: (whenFocused: WhenFocused, tripId: Id) =>
    get(whenFocused, address("/buses/gps-positions", { trip_id: tripId })),
};

export const transport = {
  requestConfig,
  get,
  post,
  stops,
  parkings: feed("parkings"),
  cars: feed("cars"),

  /** Places are "latitude,longitude"; `extra` is a further piece of the planner's query. */
  getZevedRoute: (whenFocused: WhenFocused, from: string, to: string, extra = "") =>
    post(whenFocused, "/cars/planner", {
      params: encode(`?fromPlace=${from}&toPlace=${to}&locale=pl&numItineraries=10${extra}`),
    }),
  /** The server undoes the Base64 encoding twice. */
  logPlanner: (whenFocused: WhenFocused, plan: object) =>
    post(whenFocused, "/buses/log_planner", { data: encode(encode(JSON.stringify(plan))) }),
};
