import type { TextKey } from "@/i18n";
import type { Id, RouteStop, RouteWithTrips, Stop, Trip, Vehicle } from "./records";

/** What is open on a page of stops. A page has a list of views, the last one on top. */
export type View =
  | { kind: "stop"; stop: Stop; isBalloon: boolean }
  | { kind: "vehicle"; vehicle: Vehicle }
  /** A trip on the map. `from` is the stop from which it was opened, if any. */
  | { kind: "trip"; route: RouteWithTrips; trip: Trip; from?: RouteStop }
  | { kind: "trip stop"; stop: Stop }
  /** All departures of the stop in the view below. */
  | { kind: "departures" }
  /** A choice among the stops of one name. `current` is the stop in the view below, if any. */
  | { kind: "stop switch"; stops: Stop[]; current?: Id }
  | { kind: "stop group"; stops: { id: Id; name: string }[] }
  | { kind: "filters" }
  | { kind: "planner" }
  | { kind: "line"; route: RouteWithTrips }
  | { kind: "direction"; route: RouteWithTrips; trip: Trip; tripIds: readonly Id[] }
  | { kind: "timetable"; stop: RouteStop };

type Kind = View["kind"];
export type ViewOf<K extends Kind> = Extract<View, { kind: K }>;

/** The views that are drawn on the map. All others cover what is below them. */
const onMap: readonly Kind[] = ["stop", "vehicle", "trip", "trip stop"];
export const isOnMap = ({ kind }: View) => onMap.includes(kind);

export const last = <K extends Kind>(views: readonly View[], kind: K) =>
  views.findLast((view): view is ViewOf<K> => view.kind === kind);

/**
 * Opens a trip in place of the views from which it was opened. So the back button leads to where the search for it
 * began: the balloon on the map, the list, or the timetable.
 */
export const withTrip = (views: readonly View[], trip: ViewOf<"trip">): View[] => {
  const wasInDepartures = views.some(({ kind }) => kind === "departures");
  const staying = views.filter(
    (view) =>
      !["trip", "trip stop", "departures", "stop switch"].includes(view.kind) &&
      !(view.kind === "stop" && !view.isBalloon) &&
      !(view.kind === "vehicle" && wasInDepartures),
  );
  return [...staying, trip];
};

/** Replaces the stop in the view below by another one of the same name. */
export const withOtherStop = (views: readonly View[], stop: Stop): View[] => {
  const below = views.filter(({ kind }) => kind !== "stop switch");
  const place = below.findLastIndex(({ kind }) => kind === "stop" || kind === "trip stop");
  return place < 0
    ? [...below, { kind: "stop", stop, isBalloon: false }]
    : below.map((view, i) => (i === place ? ({ ...view, stop } as View) : view));
};

/** The title in the header: a key of the section `transport`, or false for the name of the page. */
const titles: Partial<Record<Kind, TextKey<"transport"> | false>> = {
  stop: false,
  vehicle: false,
  trip: false,
  "trip stop": false,
  departures: "all_departures",
  "stop group": "stop_group_title",
  filters: "map_filters_title",
  line: "select_direction",
  direction: "stops_title",
  timetable: "all_routes_and_departures",
};

export function titleOf(views: readonly View[]): TextKey<"transport"> | false {
  const [first] = views;
  if (views.length === 1 && first?.kind === "stop switch") return "stop_group_detailed_title";
  return titles[views.findLast(({ kind }) => titles[kind] !== undefined)?.kind ?? "stop"] ?? false;
}

/** The name under which a view is reported. */
const names: Partial<Record<Kind, string>> = {
  stop: "Stop on Map",
  trip: "Route on Map",
  "trip stop": "Route on Map",
  departures: "Stop Departures",
  "stop switch": "Stop Group Switch",
  filters: "Filters",
  line: "Route",
  direction: "Route - Trip",
  timetable: "Route - Trip - Stop",
};

export const nameOf = (views: readonly View[]) => names[views.at(-1)?.kind ?? "vehicle"];
