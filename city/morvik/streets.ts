import { type District, districts } from "@/common/districts";
import { band, bearing, dice, distance, Mask, Nearby, type Point, towards } from "./geometry";
import { streetNames } from "./names";
import { areas, builtUp, canal, mainRoads, type Road, railways, river, waters } from "./plan";

/**
 * Side streets grow from the main roads: each follows the direction of the roads around it, keeps its
 * distance from streets that run the same way, and ends where it meets another one. So blocks bend
 * with the roads, as they do in a city that was built over centuries.
 */

const STEP = 15;
const QUARTER = Math.PI / 2;

const spacing = { tenements: 130, flats: 260, houses: 190, halls: 340 } satisfies Record<
  District["fabric"],
  number
>;

export function districtAt([x, y]: Point): District {
  let best = districts[0] as District;
  let least = Number.POSITIVE_INFINITY;
  for (const district of districts) {
    const away = (district.at[0] * 1000 - x) ** 2 + (district.at[1] * 1000 - y) ** 2;
    if (away < least) [best, least] = [district, away];
  }
  return best;
}

/** The direction of streets at a place, as an angle; it may be off by quarter turns. */
function directions() {
  const CELL = 250;
  const guides = [...mainRoads.map(({ line }) => line), river, canal].flatMap((line) =>
    line.flatMap((point, i) => {
      const next = line[i + 4];
      // With four times the angle, the four directions of a crossing are equal and can be averaged.
      return next && i % 8 === 0 && Math.hypot(...point) < 11_000
        ? [{ point, angle: 4 * bearing(point, next) }]
        : [];
    }),
  );
  const known = new Map<number, readonly [number, number]>();
  const corner = (i: number, j: number) => {
    const key = i * 1000 + j;
    let sum = known.get(key);
    if (!sum) {
      let [cos, sin] = [0, 0];
      for (const { point, angle } of guides) {
        const square = (point[0] - i * CELL) ** 2 + (point[1] - j * CELL) ** 2 + 150 ** 2;
        const weight = 1 / (square * Math.sqrt(square));
        cos += weight * Math.cos(angle);
        sin += weight * Math.sin(angle);
      }
      const length = Math.hypot(cos, sin);
      sum = [cos / length, sin / length];
      known.set(key, sum);
    }
    return sum;
  };
  return ([x, y]: Point) => {
    const [i, j] = [Math.floor(x / CELL), Math.floor(y / CELL)];
    const [u, v] = [x / CELL - i, y / CELL - j];
    const mix = (n: 0 | 1) =>
      (corner(i, j)[n] * (1 - u) + corner(i + 1, j)[n] * u) * (1 - v) +
      (corner(i, j + 1)[n] * (1 - u) + corner(i + 1, j + 1)[n] * u) * v;
    return Math.atan2(mix(1), mix(0)) / 4;
  };
}

/** The ground that streets and houses may stand on: no water, no park, no railway, no open country. */
export function buildingGround(): Mask {
  const ground = new Mask();
  ground.fill(builtUp, 1);
  for (const { ring } of waters) ground.fill(ring, 0);
  for (const { ring, kind } of areas) if (kind !== "harbour") ground.fill(ring, 0);
  for (const line of railways) ground.fill(band(line, 50), 0);
  return ground;
}

interface Mark {
  angle: number;
  street: number;
}

const parallel = (a: number, b: number) => Math.abs(Math.cos(a - b)) > 0.75;

export function growStreets(ground: Mask): Road[] {
  const random = dice(17);
  const direction = directions();
  const lines: Point[][] = [];
  const marks = new Nearby<Mark>(100);
  const queue: { at: Point; angle: number }[] = [];

  const add = (line: Point[]) => {
    const street = lines.push(line) - 1;
    let untilSeed = 0;
    line.forEach((at, i) => {
      const angle = bearing(line[Math.max(0, i - 1)] as Point, line[i + 1] ?? at);
      marks.add(at, { angle, street });
      untilSeed -= i ? distance(at, line[i - 1] as Point) : 0;
      if (untilSeed > 0 || Math.hypot(...at) > 9000) return;
      // Crossings lie closer in one direction than in the other: blocks are longer than wide.
      untilSeed = spacing[districtAt(at).fabric] * (0.9 + random() * 0.9);
      queue.push({ at, angle: angle + QUARTER }, { at, angle: angle - QUARTER });
    });
  };

  /** Runs from a place on one street to the next street. */
  const grow = (start: Point, startAngle: number): Point[] => {
    const line: Point[] = [start];
    let [at, heading] = [start, startAngle];
    const ahead = ([x, y]: Point) =>
      (x - start[0]) * Math.cos(startAngle) + (y - start[1]) * Math.sin(startAngle) > 5;
    let lastCrossing = 0;
    let end = 500 + random() * 1300;
    for (let length = 0; length < end; length += STEP) {
      const field = direction(at);
      const wanted = field + Math.round((heading - field) / QUARTER) * QUARTER;
      heading += Math.max(-0.12, Math.min(0.12, wanted - heading));
      at = towards(at, heading, STEP);
      if (!ground.has(at)) break;
      const apart = spacing[districtAt(at).fabric] * 0.75;
      let crossing: Point | undefined;
      for (const { at: mark, thing, away } of marks.within(at, apart)) {
        if (!parallel(thing.angle, heading)) {
          if (away < STEP * 0.75 && length > 3 * STEP) crossing = mark;
        } else if (ahead(mark)) {
          // Too close to a street that runs the same way: on to the next crossing, and no farther.
          if (length < 80) return [];
          end = Math.min(end, length + apart);
        }
      }
      line.push(crossing ?? at);
      if (crossing) {
        lastCrossing = line.length;
        // Some streets end at a crossing, so that not every view runs through the whole town.
        if (end < length + 2 * apart || random() < 0.12) break;
      }
    }
    // The end after the last crossing is cut off, unless it is long enough for a row of houses.
    const tail = (line.length - lastCrossing) * STEP;
    return tail < 140 ? line.slice(0, lastCrossing) : line;
  };

  const growAll = () => {
    for (let next = 0; next < queue.length; next++) {
      const seed = queue[next] as (typeof queue)[number];
      const line = grow(seed.at, seed.angle);
      if (line.length * STEP > 110) add(line);
    }
    queue.length = 0;
  };
  for (const { line } of mainRoads) add(line);
  growAll();
  // A second round, from places in between, fills the gaps that the first one left.
  for (const line of [...lines])
    for (let i = 1; i < line.length - 1; i += 3) {
      const [at, angle] = [line[i] as Point, bearing(line[i - 1] as Point, line[i + 1] as Point)];
      if (ground.has(at)) queue.push({ at, angle: angle + QUARTER }, { at, angle: angle - QUARTER });
    }
  growAll();

  // There are more streets than names. Long ones get one, and so do short ones in the middle of the city.
  const weight = (line: Point[]) => line.length / (1 + Math.hypot(...(line[0] as Point)) / 1000);
  const sideStreets = lines.slice(mainRoads.length).sort((a, b) => weight(b) - weight(a));
  return sideStreets.map((line, i) => ({ name: streetNames[i] ?? "", class: "street", line }));
}
