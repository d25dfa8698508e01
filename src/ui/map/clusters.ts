import Supercluster from "supercluster";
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

/** The library measures a map that is so wide at zoom level 0. */
const EXTENT = 512;

export interface Clusters<T> {
  /** What to draw for a region and the strip around it, so that a moving map isn't empty at its edges. */
  within: (region: Region) => { alone: T[]; groups: Group[] };
}

export function cluster<T>(
  items: readonly T[],
  { locate, layerOf, maxZoom = 16, radius = 110, apart }: Grouping<T>,
): Clusters<T> {
  const layers = new Map<string, T[]>();
  for (const item of items) {
    const layer = String(layerOf?.(item) ?? "");
    const members = layers.get(layer);
    if (members) members.push(item);
    else layers.set(layer, [item]);
  }
  /** By zoom level, since most levels are never looked at. */
  const indexes = new Map<number, { layer: string; index: Supercluster<{ item: T }> }[]>();
  const indexesAt = (zoom: number) => {
    const known = indexes.get(zoom);
    if (known) return known;
    const made = [...layers].map(([layer, members]) => ({
      layer,
      index: new Supercluster<{ item: T }>({ radius, minZoom: zoom, maxZoom: zoom }).load(
        members.map((item) => {
          const { latitude, longitude } = locate(item);
          return {
            type: "Feature",
            geometry: { type: "Point", coordinates: [longitude, latitude] },
            properties: { item },
          };
        }),
      ),
    }));
    indexes.set(zoom, made);
    return made;
  };
  return {
    within(region) {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
      const zoom = zoomOf(longitudeDelta);
      if (zoom > maxZoom)
        return { alone: items.filter((item) => isAround(region, locate(item))), groups: [] };
      const found: ReturnType<Clusters<T>["within"]> = { alone: [], groups: [] };
      for (const { layer, index } of indexesAt(zoom))
        for (const { properties, geometry } of index.getClusters(
          [
            longitude - longitudeDelta,
            latitude - latitudeDelta,
            longitude + longitudeDelta,
            latitude + latitudeDelta,
          ],
          zoom,
        )) {
          if (!("cluster" in properties)) {
            found.alone.push(properties.item);
            continue;
          }
          const [member] = index.getLeaves(properties.cluster_id, 1);
          found.groups.push({
            id: `${layer}-${properties.cluster_id}`,
            count: properties.point_count,
            coordinate: pointOf(geometry),
            member: member ? locate(member.properties.item) : pointOf(geometry),
            layer,
          });
        }
      if (apart)
        found.groups = movedApart(
          found.groups,
          found.alone.map(locate),
          ((apart / EXTENT) * 360) / 2 ** zoom,
        );
      return found;
    },
  };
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

const pointOf = ({ coordinates: [longitude = 0, latitude = 0] }: { coordinates: number[] }): LatLng => ({
  latitude,
  longitude,
});
