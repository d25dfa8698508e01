import type { PictureName } from "@assets/pictures";
import { isSameId } from "@/services/values";
import { getPathMarkerSource, vehicleLook } from "@/transport/section";
import {
  type Call,
  type Id,
  minutesNow,
  placeOf,
  type RouteStop,
  type RouteWithTrips,
  splitWay,
  type Trip,
  type Vehicle,
} from "@/transport/stops";
import type { MapLine, MapMarker } from "@/ui/map";

/** What the user has hidden on the map. */
export interface Hidden {
  stops?: boolean;
  buses?: boolean;
  trams?: boolean;
}

export type Point = { stop: RouteStop; vehicle?: undefined } | { vehicle: Vehicle; stop?: undefined };

/** Only stops of the same kind form a group. A stop without a kind counts as a bus stop. */
const layers: Record<string, string> = { "0": "0", "": "0", "1": "1", "0,1": "2" };

export const grouping = {
  locate: ({ stop, vehicle }: Point) => placeOf(stop ?? vehicle),
  layerOf: ({ stop }: Point) => layers[stop?.types ?? ""] ?? "0",
  maxZoom: 15,
  // Groups only markers that would cover each other, so that single stops can be told apart.
  radius: 35,
};

export const stopPicture = (layer: string): PictureName =>
  layer === "1"
    ? "transport-marker/stop-tram"
    : layer === "2"
      ? "transport-marker/stop-bustram"
      : "transport-marker/stop-bus";

export const stopPoints = (stops: readonly RouteStop[], { stops: areHidden }: Hidden): Point[] =>
  areHidden ? [] : stops.filter(({ types }) => types in layers).map((stop) => ({ stop }));

/** The vehicles that are shown: those that tell their line and their direction. */
export const vehiclePoints = (vehicles: readonly Vehicle[], hidden: Hidden): Point[] =>
  vehicles
    .filter(
      ({ isTram, route_id, rotation }) =>
        !(isTram ? hidden.trams : hidden.buses) && route_id && rotation !== undefined,
    )
    .map((vehicle) => ({ vehicle }));

export const vehicleMarker = (vehicle: Vehicle, label: string, onPress?: () => void): MapMarker => ({
  // Two vehicles may serve the same trip.
  id: `v${vehicle.trip_id}-${vehicle.num}`,
  coordinate: placeOf(vehicle),
  ...vehicleLook(vehicle.isTram, vehicle.route_short_name),
  rotation: vehicle.rotation ?? 0,
  raised: true,
  label,
  onPress,
});

/** The numbered stops of a trip. */
export function tripMarkers(calls: readonly Call[], currentId: Id | undefined, onStop: (id: Id) => void) {
  const now = minutesNow();
  const current = calls.find(({ stop }) => isSameId(stop.id, currentId))?.stop;
  return calls.map(({ stop, number, min }): MapMarker => {
    const isAhead = min > now && !isSameId(stop.id, currentId);
    const source = getPathMarkerSource(number, isAhead, stop === (current ?? calls[0]?.stop));
    return {
      id: `${stop.id}-${number}`,
      coordinate: placeOf(stop),
      pictures: source ? [{ source }] : [],
      anchor: { x: 0.5, y: 0.5 },
      label: `${number}. ${stop.name}`,
      onPress: () => onStop(stop.id),
    };
  });
}

const WAY = "#94EFFD";

/** The part of the way that is still ahead has a dark core. */
export function tripLines(
  { shapes }: RouteWithTrips,
  trip: Trip,
  calls: readonly Call[],
  current?: Id,
): MapLine[] {
  const { passed, ahead } = splitWay(shapes[trip.shape_id ?? ""] ?? [], calls, current);
  return [
    { id: "passed", points: passed, color: WAY, width: 8 },
    { id: "ahead", points: ahead, color: WAY, width: 8 },
    { id: "core", points: ahead, color: "#000000", width: 4 },
  ].filter(({ points }) => points.length > 1);
}
