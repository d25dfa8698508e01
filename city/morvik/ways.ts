import { distance, Nearby, type Point } from "./geometry";
import type { Road } from "./plan";

/** Roads with points this close to each other are connected there. */
const MEETING = 20;
/** Traffic prefers the main roads. */
const DETOUR = 1.6;
/** The weight of the distance to the goal. Slightly too high a value makes the search much faster. */
const PULL = 1.5;

/** The way along the streets from one place to another. */
export class Ways {
  private readonly crossings: Point[] = [];
  /** For each crossing, its neighbours, each followed by the cost of the way there. */
  private readonly next: number[][] = [];
  private readonly places = new Nearby<number>(100);

  constructor(roads: readonly Road[]) {
    for (const road of roads) {
      const factor = road.class === "street" ? DETOUR : 1;
      const line = road.line.map((at) => this.places.nearest(at, 1)?.thing ?? this.open(at));
      line.forEach((here, i) => {
        const last = line[i - 1];
        if (last !== undefined) this.join(last, here, factor);
        for (const { thing } of this.places.within(this.at(here), MEETING)) this.join(here, thing, DETOUR);
      });
      for (const here of line) this.places.add(this.at(here), here);
    }
  }

  private at = (crossing: number) => this.crossings[crossing] as Point;

  private open(at: Point) {
    this.next.push([]);
    return this.crossings.push(at) - 1;
  }

  private join(a: number, b: number, factor: number) {
    if (a === b) return;
    const cost = distance(this.at(a), this.at(b)) * factor;
    this.next[a]?.push(b, cost);
    this.next[b]?.push(a, cost);
  }

  between(start: Point, end: Point): Point[] {
    const [from, to] = [start, end].map((at) => this.places.nearest(at, 1500)?.thing);
    if (from === undefined || to === undefined) return [];
    const [goalX, goalY] = this.at(to);
    const spent = new Float64Array(this.crossings.length).fill(Number.POSITIVE_INFINITY);
    const before = new Int32Array(this.crossings.length).fill(-1);
    const queue = new Queue();
    spent[from] = 0;
    queue.add(from, 0);
    for (let here = queue.take(); here !== undefined && here !== to; here = queue.take()) {
      const ways = this.next[here] as number[];
      for (let i = 0; i < ways.length; i += 2) {
        const there = ways[i] as number;
        const cost = (spent[here] as number) + (ways[i + 1] as number);
        if (cost >= (spent[there] as number)) continue;
        spent[there] = cost;
        before[there] = here;
        const [x, y] = this.at(there);
        queue.add(there, cost + PULL * Math.sqrt((x - goalX) ** 2 + (y - goalY) ** 2));
      }
    }
    const way: Point[] = [];
    for (let here = to; here >= 0; here = before[here] as number) way.push(this.at(here));
    return way.length > 1 ? way.reverse() : [];
  }
}

/** A queue that gives the cheapest entry first. */
class Queue {
  private readonly things: number[] = [];
  private readonly costs: number[] = [];

  add(thing: number, cost: number) {
    const { things, costs } = this;
    let i = things.length;
    for (let up = (i - 1) >> 1; i > 0 && (costs[up] as number) > cost; up = (i - 1) >> 1) {
      things[i] = things[up] as number;
      costs[i] = costs[up] as number;
      i = up;
    }
    things[i] = thing;
    costs[i] = cost;
  }

  take(): number | undefined {
    const { things, costs } = this;
    const least = things[0];
    const thing = things.pop();
    const cost = costs.pop();
    if (thing === undefined || cost === undefined || things.length === 0) return least;
    let i = 0;
    for (let down = 1; down < things.length; down = 2 * i + 1) {
      if (down + 1 < things.length && (costs[down + 1] as number) < (costs[down] as number)) down++;
      if ((costs[down] as number) >= cost) break;
      things[i] = things[down] as number;
      costs[i] = costs[down] as number;
      i = down;
    }
    things[i] = thing;
    costs[i] = cost;
    return least;
  }
}
