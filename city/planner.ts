/*
 * Answers a trip request with itineraries on foot, by public transport and by rented vehicle. The
 * handler decodes the query, turns both ends into places and lets `walk`, `rides` and `drives`
 * each offer trips, which `tripOf` puts into one shape. Walking and driving legs get their times
 * from distance and speed, while public transport legs get theirs from the timetable. Points are
 * in the map's own coordinates for measuring and become degrees only in the reply. Times are in
 * milliseconds, durations in seconds and distances in metres.
 */
import { Hono } from "hono";
import { DateTime } from "luxon";
import type { Itinerary, ItineraryLeg } from "@/transport/mobility/planner/plan";
import { busNetwork, type Course, type Platform, streets } from "./data/bus-network";
import type { Rentable } from "./data/fleet";
import { timeOn, tripsOf } from "./data/timetable";
import type { Fleet } from "./fleet";
import { fromDegrees, toDegrees } from "./morvik";
import { addressAt } from "./morvik/addresses";
import { distance, type Point } from "./morvik/geometry";
import { encodePolyline } from "./polyline";
import type { Sent } from "./sent";

/**
 * Metres per second, so 650 m take 500 s.
 */
const WALKING = 1.3;
/** The longest walk to a stop or a vehicle. */
const NEAR = 700;
/**
 * The price of a whole trip by public transport, with or without a change.
 */
const TICKET = 4.8;
/**
 * The least time in milliseconds between getting off one vehicle and the departure of the next.
 */
const TRANSFER = 90_000;

/** The speed in metres per second, and the price of a minute. */
const rented: Record<string, { type: string; mode: "CAR" | "BICYCLE"; speed: number; price: number }> = {
  EBIKE: { type: "bycicle-e", mode: "BICYCLE", speed: 5, price: 0.25 },
  BIKE: { type: "bycicle", mode: "BICYCLE", speed: 4, price: 0.1 },
  KICKSCOOTER: { type: "un-pedal-scooter", mode: "BICYCLE", speed: 4.5, price: 0.69 },
  MOTORBIKE: { type: "scooter", mode: "CAR", speed: 8, price: 0.79 },
  CAR: { type: "car", mode: "CAR", speed: 9, price: 0.9 },
};

/**
 * The distance is required here because `walk` compares it with the longest walk allowed.
 */
type Leg = Sent<ItineraryLeg> & { distance: number };
interface Place {
  at: Point;
  name: string;
}

/** The trip planner of the transport server: on foot, by public transport, and with rented vehicles. */
export function planner(fleet: Fleet) {
  const api = new Hono();
  api.post("/transport/cars/planner", async (c) => {
    const { params } = await c.req.parseBody();
    // The whole query travels as one form field: a query string in base64.
    const query = new URLSearchParams(Buffer.from(String(params), "base64").toString());
    const [from, to] = ["fromPlace", "toPlace"].map((name) => placeOf(query.get(name) ?? ""));
    if (!from || !to) return c.json({ message: "Nieprawidłowe zapytanie" }, 400);
    // A missing, zero or unreadable time means now.
    const start = Number(query.get("timestampMillis")) || Date.now();
    const itineraries = [
      walk(from, to, start, Number(query.get("maxWalkDistance") ?? 4000)),
      ...(query.get("transitAllowed") === "false" ? [] : rides(from, to, start)),
      ...(query.get("rentingAllowed") === "false" ? [] : drives(fleet, from, to, start, query)),
    ].filter((itinerary) => itinerary !== undefined);
    // The cut keeps the order of the list above, so rented vehicles drop out first and the walk
    // last.
    return c.json({ itineraries: itineraries.slice(0, Number(query.get("numItineraries") ?? 10)) });
  });
  return api;
}

function placeOf(text: string): Place | undefined {
  // An empty text gives latitude 0 but no longitude, so it is rejected like any other incomplete
  // pair.
  const [latitude = Number.NaN, longitude = Number.NaN] = text.split(",").map(Number);
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return;
  // An address that begins with a digit is turned round: "12, Lipowa" becomes "Lipowa 12".
  // Otherwise the part before the first comma is the name.
  const [number, street = ""] = (addressAt(latitude, longitude) ?? "Morvik").split(", ");
  return {
    at: fromDegrees(latitude, longitude),
    name: /^\d/.test(number ?? "") ? `${street} ${number}` : `${number}`,
  };
}

const stopAt = ({ at, name }: Place) => {
  const { latitude, longitude } = toDegrees(at);
  return { lat: latitude, lon: longitude, name };
};

/** A part of a trip without waiting. */
function move(
  mode: string,
  from: Place,
  to: Place,
  startTime: number,
  speed: number,
  more: object = {},
): Leg {
  const between = streets().between(from.at, to.at);
  const way = [from.at, ...between, to.at];
  // The first point has no predecessor and is measured against itself, which adds 0.
  const metres = Math.round(way.reduce((sum, at, i) => sum + distance(way[i - 1] ?? at, at), 0));
  const duration = Math.round(metres / speed);
  const endTime = startTime + duration * 1000;
  return {
    mode,
    startTime,
    endTime,
    duration,
    distance: metres,
    from: stopAt(from),
    to: { ...stopAt(to), arrival: endTime },
    intermediateTransitStops: [],
    legGeometry: { points: encodePolyline(way.map(toDegrees)) },
    ...more,
  };
}

/**
 * Expects at least one leg, in order of travel, since the trip's times come from the first and the
 * last. The price is rounded to two decimals.
 */
const tripOf = (legs: Leg[], price: number): Itinerary => ({
  startTime: legs[0]?.startTime ?? 0,
  endTime: legs.at(-1)?.endTime ?? 0,
  price: Math.round(price * 100) / 100,
  legs,
});

function walk(from: Place, to: Place, start: number, most: number) {
  const leg = move("WALK", from, to, start, WALKING);
  return leg.distance <= most ? tripOf([leg], 0) : undefined;
}

function drives(fleet: Fleet, from: Place, to: Place, start: number, query: URLSearchParams): Itinerary[] {
  // A filter that the query leaves out allows everything. A vehicle without the property passes
  // too, so a choice of gearbox doesn't rule out bicycles that have none.
  const allows = (name: string, value: unknown) => {
    const allowed = query.getAll(name);
    return allowed.length === 0 || value === undefined || allowed.includes(String(value));
  };
  // Translates the fleet's words into those of the query. A word that isn't listed gives
  // undefined, which `allows` lets through.
  const engines: Record<string, string> = {
    hybrydowy: "hybrid",
    elektryczny: "electric",
    spalinowy: "fossil",
  };
  const gearboxes: Record<string, string> = { automatyczna: "automatic", manualna: "manual" };
  return Object.entries(rented).flatMap(([name, { type, mode, speed, price }]) => {
    if (!allows("vehicleTypesAllowed", name)) return [];
    // One vehicle at most for each type, so the reply doesn't fill up with near-identical trips.
    const vehicle = fleet.nearest(
      from.at,
      (one) =>
        one.type === type &&
        allows("providersAllowed", one.provider?.name) &&
        allows("fuelTypesAllowed", engines[String(one.fuelType)]) &&
        allows("gearboxesAllowed", gearboxes[String(one.gearbox)]),
    );
    if (!vehicle) return [];
    const there = { at: fromDegrees(vehicle.latitude, vehicle.longitude), name: nameOf(vehicle) };
    const walking = move("WALK", from, there, start, WALKING);
    const driving = move(mode, there, to, walking.endTime, speed, { vehicleDescription: vehicle });
    // A fee of 1 plus the minutes of driving; the walk to the vehicle costs nothing. A car over
    // 2700 m takes 300 s, so 1 + 5 × 0.9 = 5.5.
    return tripOf([walking, driving], 1 + (driving.duration / 60) * price);
  });
}

const nameOf = ({ model, provider }: Rentable) => String(model ?? provider?.name ?? "");

/**
 * `from` and `to` are indexes into the course's stops, with `from` before `to`.
 */
interface Ride {
  course: Course;
  from: number;
  to: number;
}

/** Connections without a change or with one; of each line only the next vehicle. */
function rides(from: Place, to: Place, start: number): Itinerary[] {
  const near = ({ at }: Place) =>
    busNetwork().platforms.filter(
      ({ latitude, longitude }) => distance(fromDegrees(latitude, longitude), at) < NEAR,
    );
  // Platforms are compared by identity here, so the set works only with the objects of the network
  // itself.
  const goals = new Set(near(to));
  const direct = near(from).flatMap((platform) =>
    onwards(platform, (stop) => goals.has(stop)).map((ride) => [ride]),
  );
  // Changes are looked for only when no direct ride exists.
  const found = direct.length > 0 ? direct : withChange(near(from), goals);
  // The earliest arrival for each sequence of lines, keyed by their names, such as "4 12".
  const best = new Map<string, Itinerary>();
  const walks: Walks = new Map();
  for (const way of found) {
    const itinerary = timed(from, to, way, start, walks);
    const lines = way.map(({ course }) => course.line.name).join(" ");
    const known = best.get(lines);
    if (itinerary && (!known || itinerary.endTime < known.endTime)) best.set(lines, itinerary);
  }
  return [...best.values()].sort((a, b) => a.endTime - b.endTime).slice(0, 4);
}

/** All rides from a platform to the wanted ones. */
const onwards = (platform: Platform, isWanted: (platform: Platform) => boolean): Ride[] =>
  platform.calls.flatMap(({ course, index }) =>
    course.stops.flatMap((stop, i) =>
      i > index && isWanted(stop.platform) ? { course, from: index, to: i } : [],
    ),
  );

function withChange(starts: readonly Platform[], goals: ReadonlySet<Platform>): Ride[][] {
  // Rides that end at a goal, by the id of the place where they can be boarded. Using the place
  // and not the platform lets a passenger change between platforms of one stop.
  const last = new Map<number, Ride[]>();
  for (const goal of goals)
    for (const { course, index } of goal.calls)
      course.stops.slice(0, index).forEach(({ platform }, i) => {
        const rides = last.get(platform.place.id) ?? [];
        // Keeps one ride per course and place, so a course that calls at several goals isn't
        // offered repeatedly.
        if (!rides.some((ride) => ride.course === course)) rides.push({ course, from: i, to: index });
        last.set(platform.place.id, rides);
      });
  // Joins each first ride to the rides that leave from where it ends, except those of the same
  // line.
  const found = starts.flatMap((platform) =>
    onwards(platform, ({ place }) => last.has(place.id)).flatMap((first) =>
      (last.get(first.course.stops[first.to]?.platform.place.id ?? 0) ?? [])
        .filter((second) => second.course.line !== first.course.line)
        .map((second) => [first, second]),
    ),
  );
  // Limits how many combinations `rides` has to time; the ones beyond it are dropped unseen.
  return found.slice(0, 300);
}

/**
 * Walks that start at time 0, shared by all the ways of one search because many use the same
 * stops.
 */
type Walks = Map<string, Leg>;

function timed(
  from: Place,
  to: Place,
  way: readonly Ride[],
  start: number,
  walks: Walks,
): Itinerary | undefined {
  const walk = (there: Place, here: Place) => {
    const key = `${there.at} ${here.at}`;
    const known = walks.get(key) ?? move("WALK", there, here, 0, WALKING);
    walks.set(key, known);
    return known;
  };
  // Returns a copy with new times, so the shared walk stays as it was.
  const beginningAt = (leg: Leg, startTime: number): Leg => {
    const endTime = startTime + leg.duration * 1000;
    return { ...leg, startTime, endTime, to: leg.to && { ...leg.to, arrival: endTime } };
  };
  const first = placeAt(way[0], "from");
  const last = placeAt(way.at(-1), "to");
  if (!first || !last) return;
  const toStop = walk(from, first);
  const legs: Leg[] = [];
  let now = start + toStop.duration * 1000;
  for (const ride of way) {
    const leg = rideAt(ride, now);
    // If one ride has no vehicle left, the whole way is given up.
    if (!leg) return;
    legs.push(leg);
    now = leg.endTime + TRANSFER;
  }
  // The first walk is timed backwards from the departure to avoid waiting at the stop. With a
  // start at 10:00, a walk of 500 s and a tram at 10:15, it begins at 10:06:40. The last walk
  // begins on arrival.
  const [leaves, arrives] = [legs[0]?.startTime ?? now, legs.at(-1)?.endTime ?? now];
  return tripOf(
    [beginningAt(toStop, leaves - toStop.duration * 1000), ...legs, beginningAt(walk(last, to), arrives)],
    TICKET,
  );
}

function placeAt(ride: Ride | undefined, end: "from" | "to"): Place | undefined {
  const platform = ride?.course.stops[ride[end]]?.platform;
  return platform && { at: fromDegrees(platform.latitude, platform.longitude), name: platform.place.name };
}

/** The next vehicle of the line. */
function rideAt({ course, from, to }: Ride, earliest: number): Leg | undefined {
  const day = DateTime.fromMillis(earliest);
  const stops = course.stops.slice(from, to + 1);
  const [first, last] = [stops[0], stops.at(-1)];
  // `find` takes the first trip that fits, so this is the next vehicle only if `tripsOf` lists
  // trips by their start. A stop's `seconds` are added to the trip's start to get the time there.
  const trip =
    first && tripsOf(course, day).find(({ start }) => timeOn(day, start + first.seconds) >= earliest);
  if (!first || !last || !trip) return;
  const [startTime, endTime] = [
    timeOn(day, trip.start + first.seconds),
    timeOn(day, trip.start + last.seconds),
  ];
  // `course.metres` runs parallel to `course.way`. With stops at 400 m and 1500 m, only the points
  // from 400 to 1500 stay, both ends included.
  const way = course.way.filter((_, i) => {
    const metres = course.metres[i] ?? 0;
    return metres >= first.metres && metres <= last.metres;
  });
  const called = stops.map(({ platform: { latitude, longitude, place } }) => ({
    lat: latitude,
    lon: longitude,
    name: place.name,
  }));
  const { name, kind } = course.line;
  // Any kind other than a tram is sent as a bus.
  return {
    mode: kind === "TRAM" ? "TRAM" : "BUS",
    startTime,
    endTime,
    duration: Math.round((endTime - startTime) / 1000),
    distance: Math.round(last.metres - first.metres),
    route: name,
    routeShortName: name,
    headsign: course.stops.at(-1)?.platform.place.name,
    from: called[0],
    to: { ...(called.at(-1) as (typeof called)[number]), arrival: endTime },
    // Includes the first and the last stop.
    intermediateTransitStops: called,
    legGeometry: { points: encodePolyline(way.map(toDegrees)) },
  };
}
