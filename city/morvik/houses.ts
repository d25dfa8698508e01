import type { District } from "@/common/districts";
import { band, bearing, dice, distance, type Mask, type Point, towards } from "./geometry";
import type { Road } from "./plan";
import { districtAt } from "./streets";

export interface House {
  at: Point;
  ring: Point[];
  fabric: District["fabric"];
  /** Its address; a house on a lane without a name has none. */
  street: string;
  number: number;
  district: District;
}

/** In metres: how wide and deep houses are, the room between two, and how far from the street's middle rows stand. */
const plots = {
  tenements: { width: [14, 26], depth: [12, 15], gap: 0, rows: [8] },
  flats: { width: [40, 75], depth: [11, 13], gap: 22, rows: [17, 62, 107] },
  houses: { width: [10, 15], depth: [9, 12], gap: 9, rows: [13] },
  halls: { width: [40, 110], depth: [30, 60], gap: 24, rows: [20] },
} as const;

const roadWidth = { motorway: 34, primary: 24, secondary: 18, street: 12 } satisfies Record<
  Road["class"],
  number
>;

/** Houses on both sides of every street, where the ground is free; each one then takes its ground. */
export function buildHouses(roads: readonly Road[], ground: Mask): House[] {
  const random = dice(4);
  const between = ([least, most]: readonly [number, number]) => least + random() * (most - least);
  const houses: House[] = [];

  const build = (road: Road, side: 1 | -1) => {
    let number = side === 1 ? 1 : 2;
    let free = 12;
    let walked = 0;
    for (let i = 1; i < road.line.length; i++) {
      const [from, to] = [road.line[i - 1] as Point, road.line[i] as Point];
      const [along, length] = [bearing(from, to), distance(from, to)];
      for (; free < walked + length; free += 5) {
        const door = towards(from, along, free - walked);
        const district = districtAt(door);
        const plot = plots[district.fabric];
        const [width, depth] = [between(plot.width), between(plot.depth)];
        const across = along + (side * Math.PI) / 2;
        let built = false;
        for (const row of plot.rows) {
          const at = towards(door, across, row + (roadWidth[road.class] - 12) / 2 + depth / 2);
          const [left, right] = [towards(at, along, -width / 2), towards(at, along, width / 2)];
          if (!isFree(ground, left, right, depth)) break;
          const ring = band([left, right], depth);
          ground.fill(ring, 0);
          houses.push({ at, ring, fabric: district.fabric, street: road.name, number, district });
          number += 2;
          built = true;
        }
        if (built) free += width + plot.gap - 5;
      }
      walked += length;
    }
  };

  for (const road of roads) ground.fill(band(road.line, roadWidth[road.class]), 0);
  for (const road of roads)
    if (road.class !== "motorway") {
      build(road, 1);
      build(road, -1);
    }
  return houses;
}

function isFree(ground: Mask, left: Point, right: Point, depth: number): boolean {
  const along = bearing(left, right);
  const length = distance(left, right);
  for (let x = 2; x < length; x += Math.min(8, length / 2 - 2))
    for (const y of [2 - depth / 2, 0, depth / 2 - 2])
      if (!ground.has(towards(towards(left, along, x), along + Math.PI / 2, y))) return false;
  return true;
}
