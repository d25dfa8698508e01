export { usePageShown } from "@/ui/section";
export { askForNews } from "./feed";
export { type InPage, PageContext, PageParts, useInPage } from "./in-page";
export { BusyLayer, Layer } from "./layers";
export { getPathMarkerSource, minZoomLevel, vehicleAnchor, vehiclePictures, withMarkers } from "./markers";
export { decodePolyline, onMap, type Path } from "./path";
export { Refreshed } from "./refreshed";
export { unlessRefused } from "./refused";
export { isAddressInAllowedCity } from "./service-area";
