import { type Context, Hono } from "hono";
import { compress } from "hono/compress";
import { DateTime } from "luxon";
import { keys } from "@/common/keys";
import {
  agencies,
  busNetwork,
  type Course,
  type Line,
  type Platform,
  type StopGroup,
} from "./data/bus-network";
import { clock, delayOf, isTracked, type Trip, timeText, tripsOf, vehicles } from "./data/timetable";
import { fromDegrees, toDegrees } from "./morvik";
import { distance } from "./morvik/geometry";
import { plain } from "./plain";

/** How many days ahead trips can be planned. */
const DAYS = 7;
const SHAPE_SCALE = 100_000;
const NEAREST = 40;

/** Stops, lines and vehicles of the public transport, as they are at each request. */
export class Buses {
  /** A test can set another time. */
  now = (): DateTime => DateTime.now();

  routes() {
    const api = new Hono();
    api.use("/transport/*", async (c, next) =>
      c.req.header("Authorization") === `Bearer ${keys.transportToken}`
        ? next()
        : c.json({ message: "Brak dostępu" }, 401),
    );
    api.use("/transport/buses/*", compress());
    const get = (path: string, answer: (c: Context) => object) =>
      api.get(`/transport/buses/${path}`, (c) => c.json(answer(c)));

    get("stops-on-map", (c) =>
      withFavourites(c, busNetwork().platforms).map((platform) => [
        platform.id,
        platform.place.name,
        platform.longitude.toFixed(6),
        platform.latitude.toFixed(6),
        typesOf([platform]),
      ]),
    );
    get("gps-positions", (c) => this.positions(c.req.query("trip_id")));
    get("stop/:id", (c) => {
      const platform = platformOf(c.req.param("id"));
      return platform ? this.stop(platform, c) : unknown;
    });
    get("stops-group/:id", (c) => ({
      stops: membersOf(busNetwork().places.find(({ id }) => id === Number(c.req.param("id")))).map(
        (platform) => this.stop(platform, c),
      ),
    }));
    get("route/:id", (c) => this.route(c));
    get("routes-on-stop", (c) => this.routesOnStop(c));
    get("route-on-stop", (c) => {
      const platform = platformOf(c.req.query("stop_id"));
      const line = lineOf(c.req.query("route_id"));
      const direction = c.req.query("direction_id");
      return platform && line
        ? {
            stop: { id: platform.id },
            route: { ...routeOf(line), ...(direction && { direction_id: +direction }) },
          }
        : unknown;
    });
    get("stops", (c) => this.stopList(c));
    get("stops-ungrouped", (c) => this.stopsAround(c));
    get("routes", () => ({
      status: 0,
      routes: busNetwork().lines.map((line) => ({ ...routeOf(line), agency_id: line.agency })),
      agencies,
    }));
    get("stops-search", (c) => ({
      stops: byName(busNetwork().places)
        .filter(({ name }) => isLike(name, c.req.query("q")))
        .slice(0, 50)
        .map((place) => ({
          id: place.id,
          name: place.name,
          agencies: agenciesOf(membersOf(place)).join(","),
        })),
    }));
    get("routes-search", (c) => ({
      routes: busNetwork()
        .lines.filter(({ name }) => isLike(name, c.req.query("q")))
        .map((line) => ({ id: line.id, name: line.name, type: line.kind, agencies: String(line.agency) })),
    }));
    return api;
  }

  private positions(tripId: string | undefined) {
    const now = this.now();
    const fields = [
      ...["lat", "lng", "rotation", "route_id", "route_short_name", "trip_id", "isTram", "num", "delay"],
      ...["first_stop_name", "last_stop_name", ...amenities],
    ];
    const buses = vehicles(now)
      .filter(({ trip }) => !tripId || trip.id === Number(tripId))
      .map(({ trip, at, heading }) => {
        const { latitude, longitude } = toDegrees(at);
        const { line, stops } = trip.course;
        return [
          ...[
            Number(latitude.toFixed(6)),
            Number(longitude.toFixed(6)),
            heading,
            line.id,
            line.name,
            trip.id,
          ],
          ...[line.kind === "TRAM", 1000 + (trip.id % 700), delayOf(trip, now)],
          ...[stops[0]?.platform.place.name, stops.at(-1)?.platform.place.name, ...aboard(trip)],
        ];
      });
    const trip = tripId ? this.findTrip(Number(tripId)) : undefined;
    return { fields, buses, ...(trip && { tripTimesFields, tripTimes: this.timesOf(trip) }) };
  }

  private findTrip(id: number) {
    const { courses = [] } = lineOf(Math.floor((id % 100_000) / 1000)) ?? {};
    return courses.flatMap((course) => tripsOf(course, this.now())).find((trip) => trip.id === id);
  }

  private timesOf(trip: Trip, { isLive = true, isToday = true } = {}) {
    const delay = isLive ? delayOf(trip, this.now()) : 0;
    return trip.course.stops.map(({ platform, seconds }) => {
      const planned = trip.start + seconds;
      const time = timeText(planned + delay);
      return [platform.id, time, time, timeText(planned), delay, isToday ? 1 : 0];
    });
  }

  /** All departures of the day, and where the stop is. */
  private stop(platform: Platform, c: Context) {
    const now = this.now();
    const times = platform.calls
      .filter(({ course, index }) => index < course.stops.length - 1)
      .flatMap(({ course, index }) =>
        tripsOf(course, now).flatMap((trip) => {
          const at = departure(trip, index) + delayOf(trip, now);
          const last = course.stops.at(-1)?.platform;
          return at < 0
            ? []
            : [
                [
                  ...[course.line.id, trip.id, course.direction, timeText(at), [last?.id, last?.place.name]],
                  ...[isTracked(trip, now), ...aboard(trip)],
                ],
              ];
        }),
      );
    const { lat, lng } = c.req.query();
    return {
      ...briefly(platform),
      ...(lat && lng && { distance: kilometres(platform, c) }),
      city: "Morvik",
      group_id: platform.place.id,
      group_ids: membersOf(platform.place)
        .map(({ id }) => id)
        .join(","),
      routes: linesAt([platform]).map(routeOf),
      timesFields: [
        ...["route_id", "trip_id", "direction_id", "departure_time", "last_stop", "has_gps"],
        ...amenities,
      ],
      times: times.sort((a, b) => String(a[3]).localeCompare(String(b[3]))),
    };
  }

  private route(c: Context) {
    const line = lineOf(c.req.param("id"));
    if (!line) return unknown;
    const isLive = c.req.query("ignore_rt") !== "1";
    const days = c.req.query("ignore_calendar") === "1" ? DAYS : 1;
    const trips = [...Array(days).keys()].flatMap((day) =>
      line.courses.flatMap((course) =>
        tripsOf(course, this.now().plus({ days: day }))
          .filter(({ start }) => day === 0 || start >= 0)
          .map((trip) => {
            const times = this.timesOf(trip, { isLive: isLive && day === 0, isToday: day === 0 });
            return [trip.id, course.direction, shapeOf(course), aboard(trip)[0], times];
          }),
      ),
    );
    const platforms = new Set(line.courses.flatMap(({ stops }) => stops.map(({ platform }) => platform)));
    return {
      route: routeOf(line),
      tripFields: ["id", "direction_id", "shape_id", "wheelchair", "times"],
      tripTimesFields,
      trips,
      stops: [...platforms].map((platform) => ({
        ...briefly(platform),
        group_ids: membersOf(platform.place)
          .map(({ id }) => id)
          .join(","),
      })),
      shapes: Object.fromEntries(
        line.courses.map((course) => [
          shapeOf(course),
          course.way.flatMap((at) => {
            const { latitude, longitude } = toDegrees(at);
            return [Math.round(longitude * SHAPE_SCALE), Math.round(latitude * SHAPE_SCALE)];
          }),
        ]),
      ),
      shapesMultipler: SHAPE_SCALE,
    };
  }

  private routesOnStop(c: Context) {
    const platform = platformOf(c.req.query("stop_id"));
    if (!platform) return unknown;
    const direction = c.req.query("direction_id");
    const calls = platform.calls.filter(({ course }) => !direction || course.direction === Number(direction));
    return {
      stop: { id: platform.id },
      tripFields: ["id", "time"],
      routes: [...new Set(calls.map(({ course }) => course.line))].map((line) => ({
        route: routeOf(line),
        trips: Object.fromEntries(
          [...Array(DAYS).keys()].map((ahead) => {
            const day = this.now().plus({ days: ahead });
            const rows = calls
              .filter(({ course }) => course.line === line)
              .flatMap(({ course, index }) =>
                tripsOf(course, day).map((trip) => ({ id: trip.id, at: departure(trip, index) })),
              )
              .filter(({ at }) => at >= 0)
              .sort((a, b) => a.at - b.at);
            return [day.toFormat("yyyyMMdd"), rows.map(({ id, at }) => [id, timeText(at)])];
          }),
        ),
      })),
    };
  }

  /** In alphabetical order. One entry stands for all platforms of a name. */
  private stopList(c: Context) {
    const { page = "0", limit = "10", q, agency_id: agency, need_agencies: needAgencies } = c.req.query();
    const found = byName(busNetwork().places).filter(
      (place) => isLike(place.name, q) && (!agency || agenciesOf(membersOf(place)).includes(Number(agency))),
    );
    const most = Number(limit) || found.length;
    return this.list(
      found.slice(Number(page) * most, (Number(page) + 1) * most).map((place) => this.group(place)),
      needAgencies,
    );
  }

  /** Single platforms near the user, or from a list of favourites. Small stops count as one. */
  private stopsAround(c: Context) {
    const { page = "0", limit = "10", mode, favorites, lat, need_agencies: needAgencies } = c.req.query();
    if (Number(page) > 0) return this.list([], needAgencies);
    const isPlaced = Number.isFinite(Number.parseFloat(lat ?? ""));
    const far = (platform: Platform) => (isPlaced ? kilometres(platform, c) : undefined);
    const platforms =
      mode === "2"
        ? favorites
          ? withFavourites(c, busNetwork().platforms)
          : []
        : isPlaced
          ? [...busNetwork().platforms].sort((a, b) => kilometres(a, c) - kilometres(b, c)).slice(0, NEAREST)
          : [];
    const entries = platforms.slice(0, Number(limit) || platforms.length).map((platform) => {
      const isWhole = mode === "1" && platform.place.id % 8 === 0;
      const entry = isWhole ? this.group(platform.place) : this.entry([platform], briefly(platform));
      return { ...entry, distance: far(platform) };
    });
    return this.list([...new Map(entries.map((entry) => [entry.id, entry])).values()], needAgencies);
  }

  private group(place: StopGroup) {
    const members = membersOf(place);
    const ids = members.map(({ id }) => id);
    return {
      ...this.entry(members, {
        id: place.id,
        name: place.name,
        ...degrees(toDegrees(place.at)),
        types: typesOf(members),
        native_ids: "",
      }),
      ids: ids.join(","),
      names: members.map(({ place: { name } }) => name).join(","),
      routes_ids: members
        .map((platform) =>
          linesAt([platform])
            .map(({ id }) => id)
            .join(","),
        )
        .join("|"),
    };
  }

  private entry(platforms: Platform[], head: ReturnType<typeof briefly>) {
    const now = this.now();
    const departures = platforms
      .flatMap(({ calls }) => calls)
      .filter(({ course, index }) => index < course.stops.length - 1)
      .flatMap(({ course, index }) =>
        tripsOf(course, now).map((trip) => ({ trip, at: departure(trip, index) + delayOf(trip, now) })),
      )
      .filter(({ at }) => at >= clock(now))
      .sort((a, b) => a.at - b.at)
      .slice(0, 8);
    return {
      ...head,
      routes: linesAt(platforms)
        .map(({ id }) => id)
        .join(","),
      departures: departures.map(({ trip, at }) => {
        const left = Math.floor(at / 60) - Math.floor(clock(now) / 60);
        return [
          ...[trip.course.line.id, trip.id, timeText(at).slice(0, 5)],
          `${Math.floor(left / 60)}:${String(left % 60).padStart(2, "0")}`,
          ...[trip.course.stops.at(-1)?.platform.place.name, true, isTracked(trip, now)],
        ];
      }),
    };
  }

  private list(stops: { routes: string }[], needAgencies: string | undefined) {
    const ids = new Set(stops.flatMap(({ routes }) => routes.split(",").map(Number)));
    return {
      status: 0,
      stops,
      routes: busNetwork()
        .lines.filter(({ id }) => ids.has(id))
        .map(routeOf),
      departureFields: ["route_id", "trip_id", "time", "delay", "last_stop", "is_next", "has_gps"],
      ...(needAgencies && { agencies }),
    };
  }
}

const unknown = { message: "Nie znaleziono" };
const amenities = ["wheelchair", "conditioning", "bicycles", "tickets"];
const tripTimesFields = [
  ...["stop_id", "arrival_time", "departure_time", "departure_time_orig", "delay", "is_today"],
];

const aboard = ({ id }: Trip) => [
  Number(id % 5 > 0),
  Number(id % 3 > 0),
  Number(id % 4 === 0),
  Number(id % 2 === 0),
];
const departure = ({ start, course }: Trip, index: number) => start + (course.stops[index]?.seconds ?? 0);
const shapeOf = ({ line, direction }: Course) => `${line.id}-${direction}`;

const lineOf = (id: unknown) => busNetwork().lines.find((line) => line.id === Number(id));
const platformOf = (id: unknown) => busNetwork().platforms.find((platform) => platform.id === Number(id));
const membersOf = (place: StopGroup | undefined) => [...(place?.platforms.values() ?? [])];

/** A stop has several numbers; favourites use the second one. */
const FAVOURITE = 30_000;
const withFavourites = (c: Context, platforms: Platform[]) => {
  const wanted = c.req.query("favorites")?.split(",");
  return wanted ? platforms.filter(({ id }) => wanted.includes(String(id + FAVOURITE))) : platforms;
};

const degrees = ({ latitude, longitude }: { latitude: number; longitude: number }) => ({
  lat: latitude.toFixed(6),
  lng: longitude.toFixed(6),
});

const briefly = (platform: Platform) => ({
  id: platform.id,
  name: platform.place.name,
  ...degrees(platform),
  types: typesOf([platform]),
  native_ids: `${platform.id + 10_000},${platform.id + FAVOURITE}`,
});

const typesOf = (platforms: Platform[]) =>
  [...new Set(platforms.flatMap(({ kinds }) => [...kinds]))].sort().join(",");

const linesAt = (platforms: Platform[]): Line[] =>
  [...new Set(platforms.flatMap(({ calls }) => calls.map(({ course }) => course.line)))].sort(
    (a, b) => a.id - b.id,
  );

const agenciesOf = (platforms: Platform[]) => [...new Set(linesAt(platforms).map(({ agency }) => agency))];

const routeOf = (line: Line) => {
  const [there] = line.courses;
  const ends = [there?.stops[0], there?.stops.at(-1)].map((stop) => stop?.platform.place.name);
  return { id: line.id, short_name: line.name, long_name: ends.join(" - "), type: line.kind };
};

const kilometres = (platform: Platform, c: Context) => {
  const here = fromDegrees(Number(c.req.query("lat")), Number(c.req.query("lng")));
  return Math.round(distance(fromDegrees(platform.latitude, platform.longitude), here)) / 1000;
};

let sorted: StopGroup[] | undefined;
const byName = (places: readonly StopGroup[]) => {
  sorted ??= [...places].sort((a, b) => a.name.localeCompare(b.name, "pl"));
  return sorted;
};

const isLike = (text: string, wanted = "") => plain(text).includes(plain(wanted).trim());
