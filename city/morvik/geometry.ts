/** Metres east and north of the city's centre: the city is drawn flat and put on the globe at the end. */
export type Point = readonly [x: number, y: number];

export const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);

export const towards = ([x, y]: Point, angle: number, length: number): Point => [
  x + Math.cos(angle) * length,
  y + Math.sin(angle) * length,
];

export const bearing = (a: Point, b: Point) => Math.atan2(b[1] - a[1], b[0] - a[0]);

/** A smooth line through a few points given in kilometres, with a point about every `step` metres. */
export function curve(kilometres: readonly Point[], { closed = false, step = 25 } = {}): Point[] {
  const through = kilometres.map(([x, y]): Point => [x * 1000, y * 1000]);
  const count = through.length;
  const at = (i: number) =>
    through[closed ? (i + count) % count : Math.min(Math.max(i, 0), count - 1)] as Point;
  const line: Point[] = [];
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const pieces = Math.max(1, Math.round(distance(b, c) / step));
    for (let piece = 0; piece < pieces; piece++) {
      const t = piece / pieces;
      const along = (n: 0 | 1) =>
        b[n] +
        (t / 2) *
          (c[n] - a[n] + t * (2 * a[n] - 5 * b[n] + 4 * c[n] - d[n] + t * (3 * (b[n] - c[n]) + d[n] - a[n])));
      line.push([along(0), along(1)]);
    }
  }
  line.push(closed ? (line[0] as Point) : at(count - 1));
  return line;
}

/** The ring around a line, `width` metres across; the width may change from the line's start to its end. */
export function band(line: readonly Point[], width: number, widthAtEnd = width): Point[] {
  const left: Point[] = [];
  const right: Point[] = [];
  line.forEach((point, i) => {
    const across = bearing(line[Math.max(0, i - 1)] as Point, line[i + 1] ?? point) + Math.PI / 2;
    const half = (width + ((widthAtEnd - width) * i) / (line.length - 1)) / 2;
    left.push(towards(point, across, half));
    right.unshift(towards(point, across, -half));
  });
  return [...left, ...right, left[0] as Point];
}

export function inside([x, y]: Point, ring: readonly Point[]): boolean {
  let within = false;
  let [px, py] = ring.at(-1) as Point;
  for (const [qx, qy] of ring) {
    if (qy > y !== py > y && x < ((px - qx) * (y - qy)) / (py - qy) + qx) within = !within;
    [px, py] = [qx, qy];
  }
  return within;
}

/** Many areas drawn on one grid of 5 m. Looking up a point there is much faster than checking every area. */
export class Mask {
  private static readonly CELL = 5;
  private static readonly SIDE = 4000;
  private readonly dots = new Uint8Array(Mask.SIDE * Mask.SIDE);

  private static dot(metres: number) {
    return Math.min(Math.max(Math.ceil(metres / Mask.CELL + Mask.SIDE / 2), 0), Mask.SIDE - 1);
  }

  fill(ring: readonly Point[], value: 0 | 1) {
    const ys = ring.map(([, y]) => y);
    const first = Mask.dot(Math.min(...ys));
    const rows = Array.from({ length: Mask.dot(Math.max(...ys)) - first }, (): number[] => []);
    let [px, py] = ring.at(-1) as Point;
    for (const [x, y] of ring) {
      for (let row = Mask.dot(Math.min(y, py)); row < Mask.dot(Math.max(y, py)); row++) {
        const part = ((row - Mask.SIDE / 2) * Mask.CELL - py) / (y - py);
        rows[row - first]?.push(Mask.dot(px + part * (x - px)));
      }
      [px, py] = [x, y];
    }
    rows.forEach((crossings, i) => {
      crossings.sort((a, b) => a - b);
      const start = (first + i) * Mask.SIDE;
      for (let c = 0; c + 1 < crossings.length; c += 2)
        this.dots.fill(value, start + (crossings[c] ?? 0), start + (crossings[c + 1] ?? 0));
    });
  }

  has([x, y]: Point): boolean {
    return this.dots[Mask.dot(y) * Mask.SIDE + Mask.dot(x)] === 1;
  }
}

const ROW = 100_003;

/** Finds the things near a point without looking at all of them. */
export class Nearby<T> {
  private readonly cells = new Map<number, { at: Point; thing: T }[]>();

  constructor(private readonly size: number) {}

  add(at: Point, thing: T) {
    const key = Math.floor(at[0] / this.size) * ROW + Math.floor(at[1] / this.size);
    const cell = this.cells.get(key);
    if (cell) cell.push({ at, thing });
    else this.cells.set(key, [{ at, thing }]);
  }

  /** The things less than `radius` away, in no order. */
  within([x, y]: Point, radius: number): { at: Point; thing: T; away: number }[] {
    const found: { at: Point; thing: T; away: number }[] = [];
    const [west, east] = [Math.floor((x - radius) / this.size), Math.floor((x + radius) / this.size)];
    const [south, north] = [Math.floor((y - radius) / this.size), Math.floor((y + radius) / this.size)];
    for (let column = west; column <= east; column++)
      for (let row = south; row <= north; row++)
        for (const { at, thing } of this.cells.get(column * ROW + row) ?? []) {
          const [dx, dy] = [at[0] - x, at[1] - y];
          const square = dx * dx + dy * dy;
          if (square < radius * radius) found.push({ at, thing, away: Math.sqrt(square) });
        }
    return found;
  }

  nearest(from: Point, radius: number) {
    let best: { at: Point; thing: T; away: number } | undefined;
    for (const found of this.within(from, radius)) if (!best || found.away < best.away) best = found;
    return best;
  }
}

/** Random numbers that are the same at every start (mulberry32). */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4_294_967_296;
  };
}
