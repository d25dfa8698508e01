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
