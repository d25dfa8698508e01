import { type Flag, type Id, isYes, withoutNulls } from "@/services/values";
import type { LatLng } from "@/ui/map";

/** What the transport server sends. Times read HH:MM:SS; after midnight they run on past 24:00. */

export type { Id };

/** "0" a bus stop, "1" a tram stop, "0,1" both; nothing counts as a bus stop. */
export type StopTypes = string;

export interface Agency {
  id: Id;
  name: string;
}

export interface Line {
  id: Id;
  short_name: string;
  long_name?: string;
  /** "TB" a trolleybus, "TRAM" a tram, anything else a bus. */
  type?: string;
  agency_id?: Id;
}

/** Above 0: the vehicle has it. */
export interface Amenities {
  wheelchair?: number;
  conditioning?: number;
  bicycles?: number;
  tickets?: number;
}

export interface Departure extends Amenities {
  route_id: Id;
  trip_id: Id;
  direction_id: Id;
  departure_time: string;
  last_stop?: [id: Id, name: string];
  /** The vehicle tells where it is. */
  has_gps?: Flag;
}

/** One side of a street. */
export interface Stop {
  id: Id;
  name: string;
  city?: string;
  types: StopTypes;
  lat: Id;
  lng: Id;
  /** Two numbers; by the second one favourites are kept. */
  native_ids?: string;
  group_id?: Id;
  /** All stops of that name, this one included. */
  group_ids?: string;
  routes: Line[];
  times: Departure[];
}

export interface MapStop {
  id: Id;
  name: string;
  types: StopTypes;
  lat: Id;
  lng: Id;
}

export interface TripTime {
  stop_id: Id;
  arrival_time: string;
  departure_time: string;
  /** In seconds; the times hold it already. */
  delay?: number;
  /** Above 0: today. */
  is_today?: number;
}

export interface Trip {
  id: Id;
  direction_id: Id;
  shape_id: Id;
  wheelchair?: number;
  times: TripTime[];
}

export type RouteStop = MapStop & { group_ids?: string };

export interface RouteWithTrips {
  route: Line;
  trips: Trip[];
  stops: RouteStop[];
  /** By the `shape_id` of the trips that go that way. */
  shapes: Record<string, LatLng[]>;
}

export interface Vehicle extends Amenities {
  lat: number;
  lng: number;
  rotation?: Id;
  route_id?: Id;
  route_short_name?: string;
  trip_id: Id;
  isTram?: Flag;
  /** The number on its side. */
  num?: Id;
  /** In seconds; ahead of time it is below 0. */
  delay?: number;
  first_stop_name?: string;
  last_stop_name?: string;
}

/** A line's departures from a stop, by the day as YYYYMMDD. */
export interface RouteOnStop {
  route: Line;
  trips: Record<string, { id: Id; time: string }[]>;
}

/** The next departures of a stop in a list. */
export interface ListDeparture {
  trip_id: Id;
  line: Line;
  destination: string;
  has_gps: boolean;
  /** HH:MM */
  time: string;
  /** In minutes since 1970, as the clock of the phone counts them. */
  leavesAt: number;
}

/** A stop in a list, or all of one name: then with their `ids` and `names`. */
export interface ListStop extends MapStop {
  native_ids?: string;
  ids?: string;
  names?: string;
  /** In kilometres. */
  distance?: number;
  departures: ListDeparture[];
}

/** What a search finds: all stops of a name, or a line. */
export interface Found {
  id: Id;
  name: string;
  type?: string;
  /** The ids of those who run it, with commas between. */
  agencies?: string;
}

/** Long lists come as rows, with the names of their columns beside them. */
const named = <Item>(names?: readonly string[] | null, rows?: readonly unknown[][] | null): Item[] =>
  (rows ?? []).map(
    (row) => withoutNulls(Object.fromEntries((names ?? []).map((name, i) => [name, row[i]]))) as Item,
  );

/** Ids with commas between them; a single one may come as a number. */
export const idsIn = (list: Id | undefined): string[] => String(list ?? "").split(",");

type Columns = { [names in "fields" | "timesFields" | "tripFields" | "tripTimesFields"]?: string[] };
type Rows = unknown[][];

export type StopReply = Omit<Stop, "times"> & Columns & { times?: Rows };
export const stopIn = ({ timesFields, times, ...stop }: StopReply): Stop => ({
  ...withoutNulls(stop),
  routes: stop.routes ?? [],
  times: named(timesFields, times),
});

export interface RouteReply extends Columns {
  route?: Line;
  trips?: Rows;
  stops?: RouteStop[];
  /** Longitude, latitude, longitude and so on, so many times as large. */
  shapes?: Record<string, number[]>;
  shapesMultipler?: number;
}

export function routeIn(reply: RouteReply): RouteWithTrips | undefined {
  const { route, stops = [], shapes = {}, shapesMultipler = 1, ...trips } = withoutNulls(reply);
  if (!route?.id) return;
  return {
    route: { ...route, short_name: route.short_name ?? "" },
    stops: stops.map((stop) => ({ ...stop, name: stop.name ?? "" })),
    trips: named<Omit<Trip, "times"> & { times?: Rows }>(trips.tripFields, trips.trips).map(
      ({ times, ...trip }) => ({ ...trip, times: named(trips.tripTimesFields, times) }),
    ),
    shapes: Object.fromEntries(
      Object.entries(shapes).map(([id, numbers]) => [id, pointsIn(numbers, shapesMultipler)]),
    ),
  };
}

const pointsIn = (numbers: number[], scale: number): LatLng[] =>
  numbers.flatMap((longitude, i) =>
    i % 2 ? [] : [{ latitude: (numbers[i + 1] ?? 0) / scale, longitude: longitude / scale }],
  );

export interface VehiclesReply extends Columns {
  buses?: Rows;
  tripTimes?: Rows;
}

export const vehiclesIn = ({ fields, buses, tripTimesFields, tripTimes }: VehiclesReply) => ({
  vehicles: named<Vehicle>(fields, buses),
  /** Of the trip that was asked for, as the vehicle keeps them. */
  times: tripTimes?.length ? named<TripTime>(tripTimesFields, tripTimes) : undefined,
});

export interface RoutesOnStopReply extends Columns {
  stop?: { id?: Id };
  routes?: { route: Line; trips: Record<string, Rows> }[] | null;
}

export const routesOnStopIn = ({ stop, tripFields, routes }: RoutesOnStopReply) =>
  stop?.id
    ? (routes ?? []).map(
        ({ route, trips }): RouteOnStop => ({
          route,
          trips: Object.fromEntries(
            Object.entries(trips ?? {}).map(([day, rows]) => [
              day,
              named<RouteOnStop["trips"][string][number]>(tripFields, rows).filter(({ time }) => time),
            ]),
          ),
        }),
      )
    : undefined;

export interface StopListReply {
  status?: number;
  stops?: (Omit<ListStop, "departures"> & { departures?: Rows })[];
  routes?: Line[];
  departureFields?: string[];
}

interface DepartureRow {
  route_id: Id;
  trip_id: Id;
  time: string;
  /** What is left until then, as H:MM. */
  delay: string;
  last_stop: string;
  is_next: Flag;
  has_gps: Flag;
}

/** What is left until a departure holds only for the moment of the answer. */
export function stopListIn(reply: StopListReply) {
  const { status, stops = [], routes = [], departureFields } = withoutNulls(reply);
  if (Number(status) !== 0) return;
  const lines = new Map(routes.map((line) => [String(line.id), line]));
  const now = minuteOf(Date.now());
  return stops.map(
    (stop): ListStop => ({
      ...withoutNulls(stop),
      name: stop.name ?? "",
      departures: named<DepartureRow>(departureFields, stop.departures).flatMap((departure) => {
        const line = lines.get(String(departure.route_id));
        if (!isYes(departure.is_next) || !line || !departure.delay) return [];
        const [hours = 0, minutes = 0] = departure.delay.split(":").map(Number);
        return {
          trip_id: departure.trip_id,
          line,
          destination: departure.last_stop,
          has_gps: isYes(departure.has_gps),
          time: departure.time,
          leavesAt: now + 60 * hours + minutes,
        };
      }),
    }),
  );
}

export const minuteOf = (milliseconds: number) => Math.floor(milliseconds / 60_000);
