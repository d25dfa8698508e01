import { districtAt, districts, morvik, toDegrees } from "../morvik";
import { bearing, dice, distance, inside, Nearby, type Point, towards } from "../morvik/geometry";
import { landmarks, limits, mainRoads } from "../morvik/plan";
import { Ways } from "../morvik/ways";

export const agencies = [
  { id: 1, name: "Tramwaje i Autobusy Morvik" },
  { id: 2, name: "Przewozy Nadmorskie" },
];

type Kind = "TRAM" | "TB" | "BUS";

const names: Record<Kind, string> = {
  TRAM: "2 3 4 5 6 7 8 9 10 11 12",
  TB: "63 68 100 106 107 108",
  BUS: `110 111 112 113 115 116 117 118 120 122 123 124 126 127 130 131 132 136 138 143 148 149 154 155 156 157
    158 162 166 167 168 169 171 174 175 176 178 179 184 186 189 195 199 200 205 207 208 210 212 213 227 232
    249 255 256 258 262 267 268 269 283 289 295 307 512 606 607 612 622 658 911 T1 T8 N1 N2 N3 N4 N5 N6 N8`,
};

/** A platform: the place where vehicles stop on one side of a street. */
export interface Platform {
  id: number;
  place: StopGroup;
  latitude: number;
  longitude: number;
  /** Trams stop here, buses, or both. */
  kinds: Set<"0" | "1">;
  /** The routes that stop here, and the stop's position on each. */
  calls: { course: Course; index: number }[];
}

/** The platforms of one name, on both sides of the street and around the corner. */
export interface StopGroup {
  id: number;
  name: string;
  at: Point;
  /** The direction in which vehicles leave the first platform. */
  heading: number;
  platforms: Map<number, Platform>;
}

/** A line in one direction. */
export interface Course {
  line: Line;
  direction: 0 | 1;
  way: Point[];
  /** How far each point of the way is from its start. */
  metres: number[];
  stops: { platform: Platform; metres: number; seconds: number }[];
}

export interface Line {
  id: number;
  name: string;
  kind: Kind;
  agency: number;
  isNight: boolean;
  courses: Course[];
}

const METRES_A_SECOND = { TRAM: 8, TB: 7.5, BUS: 8 };
const HALT = 20;

let built: ReturnType<typeof build> | undefined;

let ways: Ways | undefined;

/** A route along the streets. */
export function streets() {
  ways ??= new Ways(morvik().roads);
  return ways;
}

/** Lines and stops, the same at every start; the first call takes some seconds. */
export function busNetwork() {
  built ??= build();
  return built;
}

function build() {
  const rails = new Ways(mainRoads.filter(({ class: road }) => road !== "motorway"));
  const stops = new Stops();
  const random = dice(5);
  const lines: Line[] = [];
  const somewhere = (): Point => {
    const district = districts[Math.floor(random() * districts.length)] as (typeof districts)[number];
    return towards([district.at[0] * 1000, district.at[1] * 1000], random() * 7, random() * 900);
  };
  for (const kind of ["TRAM", "TB", "BUS"] as const)
    for (const name of names[kind].split(/\s+/)) {
      let [from, to] = [somewhere(), somewhere()];
      while (distance(from, to) < 5000) [from, to] = [somewhere(), somewhere()];
      const net = kind === "TRAM" ? rails : streets();
      const between = towards([0, 0], random() * 7, random() * 2500);
      const way = [...net.between(from, between), ...net.between(between, to).slice(1)];
      const line: Line = {
        id: lines.length + 1,
        name,
        kind,
        agency: kind === "BUS" && lines.length % 4 === 0 ? 2 : 1,
        isNight: name.startsWith("N"),
        courses: [],
      };
      line.courses = [way, way.toReversed()].map((there, i) => stops.along(there, line, i as 0 | 1));
      lines.push(line);
    }
  return { lines, places: stops.places, platforms: stops.platforms };
}

const APART = 250;

class Stops {
  readonly places: StopGroup[] = [];
  readonly platforms: Platform[] = [];
  private readonly known = new Nearby<StopGroup>(200);
  private readonly names = new Nearby<string>(100);
  private readonly taken = new Set<string>();

  constructor() {
    for (const { name, line } of morvik().roads)
      if (name) for (const at of line) this.names.add(at, name.replace(/^Ulica /, ""));
  }

  /** The stops on a route: existing ones, and new ones where none is near. */
  along(way: Point[], line: Line, direction: 0 | 1): Course {
    const course: Course = { line, direction, way, metres: [0], stops: [] };
    let seconds = 0;
    let last = Number.NEGATIVE_INFINITY;
    way.forEach((at, i) => {
      const here = i ? (course.metres[i - 1] ?? 0) + distance(way[i - 1] as Point, at) : 0;
      course.metres[i] = here;
      const isEnd = i === way.length - 1;
      if (here - last < (isEnd ? 120 : 200)) return;
      const heading = bearing(way[Math.max(0, i - 1)] as Point, way[i + 1] ?? at);
      const near = this.known.nearest(at, isEnd ? 120 : 30)?.thing;
      if (!near && !isEnd && (here - last < APART || this.known.nearest(at, 130)) && here - last < 2 * APART)
        return;
      const platform = this.platformOf(near ?? this.open(at, heading), heading);
      if (course.stops.some((stop) => stop.platform === platform)) return;
      if (course.stops.length > 0) seconds += HALT + (here - last) / METRES_A_SECOND[line.kind];
      platform.kinds.add(line.kind === "TRAM" ? "1" : "0");
      platform.calls.push({ course, index: course.stops.length });
      course.stops.push({ platform, metres: here, seconds: Math.round(seconds) });
      last = here;
    });
    return course;
  }

  private open(at: Point, heading: number): StopGroup {
    const place: StopGroup = {
      id: 5001 + this.places.length,
      name: this.nameFor(at),
      at,
      heading,
      platforms: new Map(),
    };
    this.places.push(place);
    this.known.add(at, place);
    return place;
  }

  private platformOf(place: StopGroup, heading: number): Platform {
    const quarter = Math.round((2 * (heading - place.heading)) / Math.PI + 8) % 4;
    const known = place.platforms.get(quarter);
    if (known) return known;
    // Vehicles keep to the right.
    const at = towards(place.at, heading - Math.PI / 2, 11);
    const platform: Platform = {
      id: 1001 + this.platforms.length,
      place,
      ...toDegrees(at),
      kinds: new Set(),
      calls: [],
    };
    place.platforms.set(quarter, platform);
    this.platforms.push(platform);
    return platform;
  }

  /** Stops are named after a sight nearby or a crossing street. Some are on request; one is in a neighbouring town. */
  private nameFor(at: Point): string {
    const sights = landmarks.filter((sight) => distance(sight.at, at) < 250).map(({ name }) => name);
    const near = this.names.within(at, 220).sort((a, b) => a.away - b.away);
    const [own = districtAt(at).name, ...others] = new Set(near.map(({ thing }) => thing));
    const wanted = [...sights, ...others, own, ...others.map((other) => `${own} / ${other}`)];
    let name = wanted.find((one) => !this.taken.has(one));
    for (let number = 2; !name; number++) if (!this.taken.has(`${own} ${number}`)) name = `${own} ${number}`;
    this.taken.add(name);
    const town = inside(at, limits) && at[0] < 6900 ? "" : "Brenholm ";
    return `${town}${name}${this.places.length % 9 === 4 ? " n/ż" : ""}`;
  }
}
