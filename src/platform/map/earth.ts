import type { Region } from "./types";

/** Zooming out has no end for a screen, but the earth has one: past it a phone's map shows a strip of nothing. */
export const onEarth = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Region => ({
  latitude,
  longitude,
  latitudeDelta: Math.min(latitudeDelta, 2 * (85 - Math.abs(latitude))),
  longitudeDelta: Math.min(longitudeDelta, 350),
});
