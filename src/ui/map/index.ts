export * from "@/platform/map";
export { ClusteredMap } from "./clustered-map";
export type { Group, Grouping } from "./clusters";
export { regionAt, scaled } from "./regions";
