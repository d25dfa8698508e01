import type { TextKey } from "@/i18n";
import type { Id, RouteStop, RouteWithTrips, Stop, Trip, Vehicle } from "./records";

/** What the person has opened on a page of stops, one over the other. */
export type View =
  | { kind: "stop"; stop: Stop; isBalloon: boolean }
  | { kind: "vehicle"; vehicle: Vehicle }
  /** A trip on the map, seen from one of its stops if it was opened there. */
  | { kind: "trip"; route: RouteWithTrips; trip: Trip; from?: RouteStop }
  | { kind: "trip stop"; stop: Stop }
  /** All departures of the stop that is open below. */
  | { kind: "departures" }
  /** The stops of one name; the one that is open below is among them, if any is. */
  | { kind: "stop switch"; stops: Stop[]; current?: Id }
  | { kind: "stop group"; stops: { id: Id; name: string }[] }
  | { kind: "filters" }
  | { kind: "planner" }
  | { kind: "line"; route: RouteWithTrips }
  | { kind: "direction"; route: RouteWithTrips; trip: Trip; tripIds: readonly Id[] }
  | { kind: "timetable"; stop: RouteStop };

type Kind = View["kind"];
export type ViewOf<K extends Kind> = Extract<View, { kind: K }>;

/** These are drawn on the map; all others cover what is below them. */
const onMap: readonly Kind[] = ["stop", "vehicle", "trip", "trip stop"];
export const isOnMap = ({ kind }: View) => onMap.includes(kind);

export const last = <K extends Kind>(views: readonly View[], kind: K) =>
  views.findLast((view): view is ViewOf<K> => view.kind === kind);

/**
 * A trip takes the place of what it was opened from, so that the back button leads to where the search for it began: to
 * the balloon on the map, to the list, or to the timetable.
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

/** Another stop of the same name takes the place of the one below, in whatever view that is open. */
export const withOtherStop = (views: readonly View[], stop: Stop): View[] => {
  const below = views.filter(({ kind }) => kind !== "stop switch");
  const place = below.findLastIndex(({ kind }) => kind === "stop" || kind === "trip stop");
  return place < 0
    ? [...below, { kind: "stop", stop, isBalloon: false }]
    : below.map((view, i) => (i === place ? ({ ...view, stop } as View) : view));
};

/** The title in the header: a key of the section `transport`, false for the page's name. */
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

/** Under which name a view is reported. */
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
