export { usePageShown } from "@/ui/section";
export { askForNews } from "./feed";
export { PageContext, PageParts, useInPage } from "./in-page";
export { BusyLayer, Layer } from "./layers";
export {
  countPicture,
  getPathMarkerSource,
  minZoomLevel,
  vehicleAnchor,
  vehiclePictures,
  withMarkers,
} from "./markers";
export { decodePolyline, onMap, type Path } from "./path";
export { Refreshed } from "./refreshed";
export { unlessRefused } from "./refused";
export { Room } from "./room";
export { sayLocationIsOff } from "./say-location-is-off";
export { isAddressInAllowedCity } from "./service-area";
