export * from "./records";
export { useOpening, useViews, ViewsContext } from "./use-views";
export { isOnMap, last, nameOf, titleOf, type View, type ViewOf } from "./views";
export { Views } from "./views-store";
