import type { LatLng, Region } from "@/platform/map";
import { movedApart } from "./apart";

/** Things that are too close together on the map to be told apart. */
export interface Group {
  id: string;
  count: number;
  coordinate: LatLng;
  /** The place of one of its members: zooming in there always finds something. */
  member: LatLng;
  /** What its members have in common: see `layerOf`. */
  layer: string;
}

export interface Grouping<T> {
  locate: (item: T) => LatLng;
  /** Only things of the same layer share a group. */
  layerOf?: (item: T) => string | number;
  /** Closer than this zoom level everything stands alone. */
  maxZoom?: number;
  /** How far a group reaches. By default, groups leave room for the streets between them. */
  radius?: number;
  /**
   * The least distance between a group and everything else, in the same unit as `radius`. Groups of different layers can
   * be in one place: with it they move aside.
   */
  apart?: number;
}

/** At zoom level 0, the world is so wide, in the unit of `radius`. */
const WORLD = 512;

export interface Clusters<T> {
  /** What to draw for a region and the strip around it, so that a moving map isn't empty at its edges. */
  within: (region: Region) => { alone: T[]; groups: Group[] };
}

/** A thing, and where it is on a flat map of the world that is 1 wide. */
interface Placed<T> {
  item: T;
  place: LatLng;
  x: number;
  y: number;
}

/** The first one, and those that it has in its reach. */
type Near<T> = [Placed<T>, ...Placed<T>[]];

export function cluster<T>(
  items: readonly T[],
  { locate, layerOf, maxZoom = 16, radius = 110, apart }: Grouping<T>,
): Clusters<T> {
  const layers = new Map<string, Placed<T>[]>();
  for (const item of items) {
    const place = locate(item);
    const sine = Math.sin((place.latitude * Math.PI) / 180);
    const y = Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI);
    const placed = { item, place, x: place.longitude / 360, y };
    const layer = String(layerOf?.(item) ?? "");
    const members = layers.get(layer);
    if (members) members.push(placed);
    else layers.set(layer, [placed]);
  }
  /** By zoom level, since most levels are never looked at. */
  const levels = new Map<number, { alone: Placed<T>[]; groups: Group[] }>();
  const levelAt = (zoom: number) => {
    const known = levels.get(zoom);
    if (known) return known;
    const alone: Placed<T>[] = [];
    const groups: Group[] = [];
    for (const [layer, members] of layers)
      for (const near of nearIn(members, radius / WORLD / 2 ** zoom)) {
        const [first] = near;
        if (near.length === 1) alone.push(first);
        else
          groups.push({
            id: `${layer}-${zoom}-${groups.length}`,
            count: near.length,
            coordinate: middleOf(near),
            member: first.place,
            layer,
          });
      }
    levels.set(zoom, { alone, groups });
    return { alone, groups };
  };
  return {
    within(region) {
      const zoom = zoomOf(region.longitudeDelta);
      if (zoom > maxZoom)
        return { alone: items.filter((item) => isAround(region, locate(item))), groups: [] };
      const level = levelAt(zoom);
      const alone = level.alone.filter(({ place }) => isAround(region, place)).map(({ item }) => item);
      const groups = level.groups.filter(({ coordinate }) => isAround(region, coordinate));
      if (!apart) return { alone, groups };
      const least = ((apart / WORLD) * 360) / 2 ** zoom;
      const places = movedApart(
        groups.map(({ coordinate }) => coordinate),
        alone.map(locate),
        least,
      );
      return { alone, groups: groups.map((group, i) => ({ ...group, coordinate: places[i] as LatLng })) };
    },
  };
}

const middleOf = <T>(near: Near<T>): LatLng => ({
  latitude: near.reduce((sum, { place }) => sum + place.latitude, 0) / near.length,
  longitude: near.reduce((sum, { place }) => sum + place.longitude, 0) / near.length,
});

/** Puts each thing together with those in its reach that no other one has taken. */
function nearIn<T>(all: readonly Placed<T>[], reach: number): Near<T>[] {
  // What is in reach of a thing lies in the same square as it, or in one beside that.
  const squares = new Map<number, Placed<T>[]>();
  const columns = Math.ceil(1 / reach) + 2;
  const squareOf = ({ x, y }: Placed<T>) => Math.floor(y / reach) * columns + Math.floor(x / reach);
  for (const one of all) {
    const square = squareOf(one);
    const others = squares.get(square);
    if (others) others.push(one);
    else squares.set(square, [one]);
  }
  const taken = new Set<Placed<T>>();
  const found: Near<T>[] = [];
  for (const one of all) {
    if (taken.has(one)) continue;
    taken.add(one);
    const near: Near<T> = [one];
    const middle = squareOf(one);
    for (const row of [middle - columns, middle, middle + columns])
      for (let square = row - 1; square <= row + 1; square++)
        for (const other of squares.get(square) ?? []) {
          if (taken.has(other) || Math.hypot(other.x - one.x, other.y - one.y) > reach) continue;
          taken.add(other);
          near.push(other);
        }
    found.push(near);
  }
  return found;
}

/** Whether a place lies in a region or in the strip around it. */
export const isAround = (region: Region, { latitude, longitude }: LatLng) =>
  Math.abs(latitude - region.latitude) <= region.latitudeDelta &&
  Math.abs(longitude - region.longitude) <= region.longitudeDelta;

const zoomOf = (longitudeDelta: number) => Math.floor(Math.log2(360 / longitudeDelta));

/** Whether what was drawn for one region is enough for another one. */
export const reaches = (drawn: Region, now: Region) =>
  zoomOf(drawn.longitudeDelta) === zoomOf(now.longitudeDelta) &&
  Math.abs(now.latitude - drawn.latitude) + now.latitudeDelta / 2 <= drawn.latitudeDelta &&
  Math.abs(now.longitude - drawn.longitude) + now.longitudeDelta / 2 <= drawn.longitudeDelta;
