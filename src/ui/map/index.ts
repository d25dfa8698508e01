export * from "@/platform/map";
export { MapButton, ZoomButtons } from "./buttons";
export { MapCamera } from "./camera";
export { ClusteredMap } from "./clustered-map";
export type { Group, Grouping } from "./clusters";
export { haversineDistanceKm } from "./haversine";
export { NightMapStyle } from "./night-style";
export { regionAt, scaled } from "./regions";
