/*
 * Stops, lines, trips and vehicles.
 *
 * The requests are in `queries.ts`. What is open on a page of stops is data (`View` in `views.ts`), since one map draws
 * all of it. `useOpening` opens a view once its answer has come:
 *
 *     const opening = useOpening();
 *     opening(stopWithDepartures(id), (stop, views) => [...views, { kind: "stop", stop, isBalloon: false }]);
 */

export { clockTime, getTimeFromMinutesFiltered, minutesNow } from "./clock";
export { useFavourites } from "./favourites";
export { ForwardButton } from "./forward-button";
export { LineList } from "./lines/line-list";
export { DirectionStops, Directions, LineSchedule } from "./lines/line-views";
export { GroupList } from "./lists/group-list";
export { StopLists } from "./lists/stop-lists";
export { stopsOnMap, stopWithDepartures, VEHICLES_EVERY, vehiclesOnMap } from "./queries";
export type * from "./records";
export { AmenitySigns, LineBadge, StopSign } from "./signs";
export { StopBoard } from "./stop/stop-board";
export { StopSheet } from "./stop/stop-sheet";
export { StopSwitch } from "./stop/stop-switch";
export { getDeparturesOfStop, type StopDeparture } from "./timetable";
export { arrivalAt, type Call, placeOf, splitWay } from "./trip";
export { TripHeader } from "./trip-panel/trip-header";
export { TripPanel } from "./trip-panel/trip-panel";
export { STOP_EVERY, useLiveStop } from "./use-live-stop";
export { useOpenStop } from "./use-open-stop";
export { useOpenTrip } from "./use-open-trip";
export { useReturn } from "./use-return";
export { useTrip } from "./use-trip";
export { useOpening, useViews } from "./use-views";
export { isOnMap, last, nameOf, titleOf, type View, type ViewOf } from "./views";
