import { pictures } from "@assets/pictures/mobility";
import type { ImageSourcePropType } from "react-native";
import { decodePolyline, getPathMarkerSource, onMap } from "@/transport/section";
import { framed, type LatLng, type MapLine, type MapMarker, type Region, regionWith } from "@/ui/map";
import { type Id, operatorOf } from "../vehicles";
import { type Itinerary, type ItineraryLeg, isDriven, isTransit } from "./plan";

const operatorPictures: Partial<Record<string, ImageSourcePropType>> = pictures;

/** The logo of the operator whose vehicle is rented. */
export const getVehicleImage = (providerId: Id | undefined) =>
  operatorPictures[`operator/${operatorOf(providerId)}`] ?? pictures["operator/empty"];

const beginnings: Partial<Record<string, ImageSourcePropType>> = {
  CAR: pictures["leg/car"],
  BICYCLE: pictures["leg/bicycle"],
  WALK: pictures["leg/walk"],
  BUS: pictures["leg/bus"],
  TRAM: pictures["leg/tram"],
  SUBWAY: pictures["leg/train"],
  RAIL: pictures["leg/train"],
};

/** `undefined` without coordinates: no map can draw that. */
export const placeOf = ({ lat, lon }: { lat?: number; lon?: number } = {}): LatLng | undefined =>
  lat && lon ? { latitude: lat, longitude: lon } : undefined;

/** The lines of all legs. Walking is dotted. */
export const linesOf = ({ legs }: Itinerary): MapLine[] =>
  legs.flatMap(({ mode, legGeometry }, i) =>
    legGeometry?.points
      ? {
          id: `leg ${i}`,
          points: onMap(decodePolyline(legGeometry.points)),
          color: "#45DDF3",
          width: 4,
          dotted: mode === "WALK",
        }
      : [],
  );

/** The start of each leg with its vehicle, the stops on the way, and the end of the trip. */
export const markersOf = ({ legs }: Itinerary): MapMarker[] => {
  const end = legs.at(-1)?.to;
  return [
    ...legs.flatMap((leg, i) => [...beginningOf(leg, i), ...stopsOf(leg, i)]),
    ...markerAt(placeOf(end), {
      id: "end",
      pictures: [{ source: pictures["leg/finish"] }],
      label: end?.name,
    }),
  ];
};

const markerAt = (coordinate: LatLng | undefined, marker: Omit<MapMarker, "coordinate">): MapMarker[] =>
  coordinate ? [{ ...marker, coordinate }] : [];

const CENTRED = { x: 0.5, y: 0.5 };

function beginningOf(leg: ItineraryLeg, number: number): MapMarker[] {
  const { mode, from, routeShortName, vehicleDescription: vehicle } = leg;
  const id = `leg ${number}`;
  if (isDriven(leg) && vehicle)
    return markerAt(placeOf({ lat: vehicle.latitude, lon: vehicle.longitude }), {
      id,
      pictures: [{ source: getVehicleImage(vehicle.providerId) }],
      anchor: CENTRED,
    });
  const source = beginnings[mode] ?? pictures["leg/finish"];
  return markerAt(placeOf(from), { id, pictures: [{ source }], tag: routeShortName });
}

/** Without the first and the last stop: the leg's own markers stand there. */
const stopsOf = (leg: ItineraryLeg, part: number): MapMarker[] =>
  (isTransit(leg) ? leg.intermediateTransitStops : []).flatMap((stop, i, { length }) => {
    const source = getPathMarkerSource(i + 1, true);
    return i === 0 || i === length - 1 || !source
      ? []
      : markerAt(placeOf(stop), {
          id: `stop ${part} ${i}`,
          pictures: [{ source }],
          anchor: CENTRED,
          label: `${i + 1}. ${stop.name ?? ""}`,
        });
  });

/** The edges of the map that its buttons and the folded sheet cover, with room for the markers. */
const covered = { top: 70, right: 130, bottom: 110, left: 40 };

/** The region with the whole trip. */
export function regionOf({ legs }: Itinerary): Region | undefined {
  const points = legs.flatMap(({ from, to }) => [from, to].flatMap((stop) => placeOf(stop) ?? []));
  if (points.length === 0) return;
  return framed(regionWith(points), covered);
}
