import { type Flag, type Id, isYes, withoutNulls } from "@/services/values";
import { today } from "@/ui/calendar";
import type { LatLng } from "@/ui/map";

/** The records of the transport server. Times are HH:MM:SS, and go on past 24:00 after midnight. */

/** The day on which a timetable came, as 2026-03-10; without one, today. It may still be on show after midnight. */
interface Dated {
  day?: string;
}

export type { Id };

/** "0" a bus stop, "1" a tram stop, "0,1" both. An empty value means a bus stop. */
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

/** What a vehicle has on board: 0 is no. */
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
  /** The vehicle sends its position. */
  has_gps?: Flag;
}

/** A stop on one side of a street. */
export interface Stop extends Dated {
  id: Id;
  name: string;
  city?: string;
  types: StopTypes;
  lat: Id;
  lng: Id;
  /** Two numbers. Favourites are stored by the second one. */
  native_ids?: string;
  group_id?: Id;
  /** The ids of all stops of that name, including this one. */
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
  /** In seconds. The times include it. */
  delay?: number;
  /** Above 0: the trip runs today. */
  is_today?: number;
}

export interface Trip extends Dated {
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
  /** By the `shape_id` of the trips. */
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
  /** The number on the side of the vehicle. */
  num?: Id;
  /** In seconds; negative if it is early. */
  delay?: number;
  first_stop_name?: string;
  last_stop_name?: string;
}

/** The departures of a line from a stop, by the day as YYYYMMDD. */
export interface RouteOnStop {
  route: Line;
  trips: Record<string, { id: Id; time: string }[]>;
}

/** One of the next departures of a stop in a list. */
export interface ListDeparture {
  trip_id: Id;
  line: Line;
  destination: string;
  has_gps: boolean;
  /** HH:MM */
  time: string;
  /** In minutes since 1970, by the phone's clock. */
  leavesAt: number;
}

/** A stop in a list, or all stops of one name: then with their `ids` and `names`. */
export interface ListStop extends MapStop {
  native_ids?: string;
  ids?: string;
  names?: string;
  /** In kilometres. */
  distance?: number;
  departures: ListDeparture[];
}

/** A result of a search: all stops of a name, or a line. */
export interface Found {
  id: Id;
  name: string;
  type?: string;
  /** The ids of the operators, separated by commas. */
  agencies?: string;
}

/** Turns rows into objects. Long lists come as rows, with the names of the columns beside them. */
const named = <Item>(names?: readonly string[] | null, rows?: readonly unknown[][] | null): Item[] =>
  (rows ?? []).map((row) => {
    // No object in between: a line has thousands of rows.
    const item: Record<string, unknown> = {};
    names?.forEach((name, i) => {
      if (row[i] !== null) item[name] = row[i];
    });
    return item as Item;
  });

/** Ids are separated by commas. A single one may come as a number. */
export const idsIn = (list: Id | undefined): string[] => String(list ?? "").split(",");

type Columns = { [names in "fields" | "timesFields" | "tripFields" | "tripTimesFields"]?: string[] };
type Rows = unknown[][];

export type StopReply = Omit<Stop, "times"> & Columns & { times?: Rows };
export const stopIn = ({ timesFields, times, ...stop }: StopReply): Stop => ({
  ...withoutNulls(stop),
  day: today(),
  routes: stop.routes ?? [],
  times: named(timesFields, times),
});

export interface RouteReply extends Columns {
  route?: Line;
  trips?: Rows;
  stops?: RouteStop[];
  /** Longitude, latitude, longitude and so on, as integers. */
  shapes?: Record<string, number[]>;
  shapesMultipler?: number;
}

export function routeIn(reply: RouteReply): RouteWithTrips | undefined {
  const { route, stops = [], shapes = {}, shapesMultipler = 1, ...trips } = withoutNulls(reply);
  if (!route?.id) return;
  const day = today();
  return {
    route: { ...route, short_name: route.short_name ?? "" },
    stops: stops.map((stop) => ({ ...stop, name: stop.name ?? "" })),
    trips: named<Omit<Trip, "times"> & { times?: Rows }>(trips.tripFields, trips.trips).map(
      ({ times, ...trip }) => ({ ...trip, day, times: named(trips.tripTimesFields, times) }),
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
  /** The times of the requested trip, as the vehicle keeps them. */
  times: tripTimes?.length ? named<TripTime>(tripTimesFields, tripTimes) : undefined,
  day: today(),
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
  /** The time left until the departure, as H:MM. */
  delay: string;
  last_stop: string;
  is_next: Flag;
  has_gps: Flag;
}

/**
 * The server sends the time that is left, which holds only for the moment of the answer. So it is turned into a
 * fixed time.
 */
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
