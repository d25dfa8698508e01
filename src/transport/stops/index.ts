export { favourites, useFavourites } from "./favourites";
export { stopsOnMap, stopWithDepartures, VEHICLES_EVERY, vehiclesOnMap } from "./questions";
export * from "./records";
export { AmenitySigns, LineBadge, StopSign } from "./signs";
export {
  clockTime,
  getDeparturesOfStop,
  getMinutes,
  getTimeFromMinutesFiltered,
  minutesNow,
  type StopDeparture,
} from "./timetable";
export { type Call, placeOf, splitWay } from "./trip";
export { useLiveStop } from "./use-live-stop";
export { useOpenTrip } from "./use-open-trip";
export { useTrip } from "./use-trip";
export { useOpening, useViews, ViewsContext } from "./use-views";
export { isOnMap, last, nameOf, titleOf, type View, type ViewOf } from "./views";
export { Views } from "./views-store";
