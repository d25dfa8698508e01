export { askForNews } from "./feed";
export {
  countPicture,
  getPathMarkerSource,
  minZoomLevel,
  vehicleLook,
  withMarkers,
} from "./markers";
export { NightCity } from "./night-city";
export { decodePolyline, onMap, type Path } from "./path";
export { Refreshed } from "./refreshed";
export { unlessRefused } from "./refused";
export { Room } from "./room";
export { sayLocationIsOff } from "./say-location-is-off";
export { isAddressInAllowedCity } from "./service-area";
