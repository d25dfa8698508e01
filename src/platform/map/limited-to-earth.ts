import type { Region } from "./types";

/** Limits a region to the size of the earth: beyond it, a phone's map shows an empty strip. */
export const limitedToEarth = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Region => ({
  latitude,
  longitude,
  latitudeDelta: Math.min(latitudeDelta, 2 * (85 - Math.abs(latitude))),
  longitudeDelta: Math.min(longitudeDelta, 350),
});
