import { Common } from "@/common";
import type { LatLng, Region } from "@/platform/map";

/** The region around a point at a zoom level: one level more, half as wide. */
export const regionAt = ({ latitude, longitude }: LatLng, zoom: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: 360 / 2 ** zoom,
  longitudeDelta: 360 / 2 ** zoom,
});

/** The same region with its spans so many times as wide, around its middle or another point. */
export const scaled = (region: Region, factor: number, { latitude, longitude }: LatLng = region): Region => ({
  latitude,
  longitude,
  latitudeDelta: region.latitudeDelta * factor,
  longitudeDelta: region.longitudeDelta * factor,
});

/** At zoom level 0, a phone shows the world so wide. */
const WORLD = 256;

/** What a map shows of a region if it may not zoom out further than to a level. */
export function shownFrom(zoom: number, region: Region): Region {
  const widest = (360 * Common.scaleWidth) / WORLD / 2 ** zoom;
  return scaled(region, Math.min(1, widest / region.longitudeDelta));
}

/** How much of each edge of the map is covered. */
interface Covered {
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
}

const HEADER = 55;

/** A map never shows less than this, however close together the places are. */
const LEAST = 0.002;

/** The region with all of these places. */
export function regionWith(places: readonly LatLng[]): Region {
  const [south, west, north, east] = (["min", "max"] as const).flatMap((end) => [
    Math[end](...places.map(({ latitude }) => latitude)),
    Math[end](...places.map(({ longitude }) => longitude)),
  ]) as [number, number, number, number];
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: Math.max(north - south, LEAST),
    longitudeDelta: Math.max(east - west, LEAST),
  };
}

export const isIn = (region: Region, { latitude, longitude }: LatLng) =>
  Math.abs(latitude - region.latitude) < region.latitudeDelta / 2 &&
  Math.abs(longitude - region.longitude) < region.longitudeDelta / 2;

/** The region that a map has to show for all of the given one to be seen beside what covers its edges. */
export function framed(
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
  { top = 0, right = 0, bottom = 0, left = 0 }: Covered,
  { width, height } = { width: Common.scaleWidth, height: Common.scaleHeight - HEADER },
): Region {
  // So far north, a degree of latitude is longer than one of longitude.
  const longer = 1 / Math.cos((latitude * Math.PI) / 180);
  // In a very low window hardly anything is free.
  const free = { width: Math.max(width - left - right, 50), height: Math.max(height - top - bottom, 50) };
  const degree = Math.min(free.width / longitudeDelta, free.height / (latitudeDelta * longer));
  return {
    latitude: latitude + (top - bottom) / 2 / (degree * longer),
    longitude: longitude + (right - left) / 2 / degree,
    latitudeDelta: height / (degree * longer),
    longitudeDelta: width / degree,
  };
}
