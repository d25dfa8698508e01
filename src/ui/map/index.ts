export * from "@/platform/map";
export { ClusteredMap } from "./clustered-map";
export type { Group, Grouping } from "./clusters";
export { haversineDistanceKm } from "./haversine";
export { MapButton } from "./map-button";
export { NightMapStyle } from "./night-style";
export { OwnLocationButton } from "./own-location-button";
export { regionAt, scaled } from "./regions";
