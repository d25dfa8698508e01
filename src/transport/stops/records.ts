import {
  byKey,
  counted,
  filled,
  flag,
  from,
  id,
  list,
  number,
  type Read,
  type Reader,
  record,
  text,
} from "@/services/replies";
import { row } from "@/services/row";
import type { Id } from "@/services/values";
import { today } from "@/ui/calendar";
import type { LatLng } from "@/ui/map";
import { DAY, getMinutes, minutesNow } from "./clock";

/** The records of the transport server. Times are HH:MM:SS, and go on past 24:00 after midnight. */

export type { Id };

/** The day on which a timetable came, as 2026-03-10; without one, today. It may still be on show after midnight. */
interface Dated {
  day?: string;
}

/** For names: a missing one is an empty text. */
const name = (sent: unknown, faults: string[]) => text(sent, faults) ?? "";

/** Long lists come as rows. The names of their columns stand in the same reply. */
const columns = record(
  {},
  {
    fields: list(text),
    timesFields: list(text),
    tripFields: list(text),
    tripTimesFields: list(text),
    departureFields: list(text),
  },
);

const withColumns =
  <Type>(declare: (names: Read<typeof columns>) => Reader<Type>): Reader<Type | undefined> =>
  (sent, faults) => {
    const names = columns(sent, faults);
    return names && declare(names)(sent, faults);
  };

export const agency = record({ id, name: text });
export interface Agency extends Read<typeof agency> {}

export const line = record(
  { id, short_name: text },
  {
    /** "TB" a trolleybus, "TRAM" a tram, anything else a bus. */
    type: text,
    agency_id: id,
  },
);
export interface Line extends Read<typeof line> {}

/** "0" a bus stop, "1" a tram stop, "0,1" both. An empty value means a bus stop. */
export type StopTypes = string;

const stopFields = {
  name,
  types: name,
  lat: number,
  lng: number,
  /** Two numbers. Favourites are stored by the second one. */
  native_ids: text,
  /** The ids of all stops of that name, including this one. */
  group_ids: text,
};

/** A stop of a line, or on the map. */
const routeStop = record({ id }, stopFields);
export interface RouteStop extends Read<typeof routeStop> {}

/** Longitude comes before latitude. */
export const mapStop = row(
  ["id", "name", "lng", "lat", "types"],
  { id, lat: number, lng: number },
  { name, types: name },
);

/** What a vehicle has on board. */
const amenities = { wheelchair: flag, conditioning: flag, bicycles: flag, tickets: flag };
export type Amenities = { [Name in keyof typeof amenities]?: boolean };

const departure = (names: readonly string[]) =>
  row(
    names,
    { route_id: id, trip_id: id, departure_time: filled },
    {
      last_stop: row(["id", "name"], {}, { name }),
      /** The vehicle sends its position. */
      has_gps: flag,
      ...amenities,
    },
  );
export interface Departure extends Read<ReturnType<typeof departure>> {}

/** A stop on one side of a street, with the departures of the day. */
export const stop = withColumns(({ timesFields }) =>
  from(
    record(
      { id },
      { ...stopFields, city: text, group_id: id, routes: list(line), times: list(departure(timesFields)) },
    ),
    (sent) => ({ ...sent, day: today() }),
  ),
);
export interface Stop extends Omit<Read<typeof stop>, "day">, Dated {}

const tripTime = (names: readonly string[]) =>
  row(
    names,
    { stop_id: id, departure_time: filled },
    {
      arrival_time: text,
      /** In seconds. The times include it. */
      delay: number,
      /** Above 0: the trip runs today. */
      is_today: number,
    },
  );
export interface TripTime extends Read<ReturnType<typeof tripTime>> {}

export interface Trip extends Dated {
  id: Id;
  direction_id?: Id;
  shape_id?: Id;
  wheelchair?: boolean;
  times: TripTime[];
}

/** A line with its trips. */
export const route = withColumns(({ tripFields, tripTimesFields }) =>
  from(
    record(
      { route: line },
      {
        trips: list(
          row(
            tripFields,
            { id },
            { direction_id: id, shape_id: id, wheelchair: flag, times: list(tripTime(tripTimesFields)) },
          ),
        ),
        stops: list(routeStop),
        /** Longitude, latitude, longitude and so on, as integers. */
        shapes: byKey(list(counted(number))),
        shapesMultipler: number,
      },
    ),
    ({ route, trips, stops, shapes, shapesMultipler = 1 }): RouteWithTrips => {
      const day = today();
      return {
        route,
        trips: trips.map((trip) => ({ ...trip, day })),
        stops,
        shapes: Object.fromEntries(
          Object.entries(shapes).map(([id, numbers]) => [id, pointsIn(numbers, shapesMultipler)]),
        ),
      };
    },
  ),
);

export interface RouteWithTrips {
  route: Line;
  trips: Trip[];
  stops: RouteStop[];
  /** By the `shape_id` of the trips. */
  shapes: Record<string, LatLng[]>;
}

/** Without the points of which a number can't be read. */
const pointsIn = (numbers: (number | null)[], scale: number): LatLng[] =>
  numbers.flatMap((longitude, i) => {
    const latitude = numbers[i + 1] ?? null;
    if (i % 2 || longitude === null || latitude === null) return [];
    return [{ latitude: latitude / scale, longitude: longitude / scale }];
  });

const vehicle = (names: readonly string[]) =>
  row(
    names,
    { lat: number, lng: number },
    {
      rotation: number,
      route_id: id,
      route_short_name: name,
      trip_id: id,
      isTram: flag,
      /** The number on the side of the vehicle. */
      num: id,
      /** In seconds; negative if it is early. */
      delay: number,
      first_stop_name: text,
      last_stop_name: text,
      ...amenities,
    },
  );
export interface Vehicle extends Read<ReturnType<typeof vehicle>> {}

export const vehicles = withColumns(({ fields, tripTimesFields }) =>
  from(
    record({}, { buses: list(vehicle(fields)), tripTimes: list(tripTime(tripTimesFields)) }),
    ({ buses, tripTimes }) => ({
      vehicles: buses,
      /** The times of the requested trip, as the vehicle keeps them. */
      times: tripTimes.length > 0 ? tripTimes : undefined,
      day: today(),
    }),
  ),
);

/** The departures of each line from a stop, by the day as YYYYMMDD. */
export const routesOnStop = withColumns(({ tripFields }) =>
  from(
    record(
      { stop: { id } },
      {
        routes: list(record({ route: line }, { trips: byKey(list(row(tripFields, { id, time: filled }))) })),
      },
    ),
    ({ routes }) => routes,
  ),
);
export type RouteOnStop = Read<typeof routesOnStop>[number];

/** One of the next departures of a stop in a list. */
export interface ListDeparture {
  trip_id: Id;
  line: Line;
  destination: string;
  has_gps?: boolean;
  /** HH:MM */
  time: string;
  /** In minutes since 1970, by the phone's clock. */
  leavesAt: number;
}

/**
 * The stops of a list. The server sends the time that is left until a departure, which holds only for the moment of the
 * answer. So it is turned into a fixed time.
 */
export const stopList = withColumns(({ departureFields }) =>
  from(
    record(
      { status: number },
      {
        stops: list(
          record(
            { id },
            {
              ...stopFields,
              /** For an entry that stands for all stops of a name: their ids and names. */
              ids: text,
              names: text,
              /** In kilometres. */
              distance: number,
              departures: list(
                row(
                  departureFields,
                  { route_id: id, trip_id: id },
                  { time: name, delay: text, last_stop: name, is_next: flag, has_gps: flag },
                ),
              ),
            },
          ),
        ),
        routes: list(line),
      },
    ),
    ({ status, stops, routes }) => {
      if (status !== 0) return;
      const lines = new Map(routes.map((line) => [String(line.id), line]));
      const now = minuteOf(Date.now());
      return stops.map((stop) => ({
        ...stop,
        departures: stop.departures.flatMap((departure): ListDeparture | [] => {
          const line = lines.get(String(departure.route_id));
          const { time, delay } = departure;
          if (!departure.is_next || !line || !(delay || time)) return [];
          // Without the time that is left, the time of day tells it.
          const left = delay ? getMinutes(delay) : (getMinutes(time) - minutesNow() + DAY) % DAY;
          return {
            trip_id: departure.trip_id,
            line,
            destination: departure.last_stop,
            has_gps: departure.has_gps,
            time,
            leavesAt: now + left,
          };
        }),
      }));
    },
  ),
);
export type ListStop = Read<typeof stopList>[number];

export const minuteOf = (milliseconds: number) => Math.floor(milliseconds / 60_000);

/** A result of a search: all stops of a name, or a line. */
export const found = record(
  { id, name: text },
  {
    type: text,
    /** The ids of the operators, separated by commas. */
    agencies: text,
  },
);
export interface Found extends Read<typeof found> {}

export const idsIn = (list = ""): string[] => list.split(",");
