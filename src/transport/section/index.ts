/*
 * What the pages of the transport section share, such as the pictures of vehicles and of numbered stops. Lists of which the
 * server sends only the changes are loaded with `askForChanges`.
 */

export { Distance } from "./distance";
export { askForChanges } from "./feed";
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
export { useOwnPlace } from "./use-own-place";
