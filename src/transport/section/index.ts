export { usePageShown } from "@/ui/section";
export { type InPage, PageContext, PageParts, useInPage } from "./in-page";
export { getPathMarkerSource, minZoomLevel, vehicleAnchor, vehiclePictures, withMarkers } from "./markers";
export { Refreshed } from "./refreshed";
export { Soon } from "./soon";
