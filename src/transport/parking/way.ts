import { api } from "@/services/api";
import type { RequestOptions } from "@/services/http";
import { list, maybe, number, type Read, readReply, record, text } from "@/services/replies";
import { decodePolyline, onMap } from "@/transport/section";
import { kilometresBetween, type LatLng } from "@/ui/map";

const itinerary = record(
  {},
  { legs: list(record({}, { mode: text, distance: number, legGeometry: record({}, { points: text }) })) },
);
const plan = record({}, { itineraries: maybe(list(itinerary)) });

/** A way by car. */
export interface Way {
  legs: LatLng[][];
  metres: number;
}

/** The distance from the way, in kilometres, at which the driver has left it. */
const OFF_ROUTE = 0.3;

/** "unanswered": the server failed, so another try may help. The others are answers without a way. */
export type NoWay = "unanswered" | "none" | "unreadable";

const placeText = ({ latitude, longitude }: LatLng) => `${latitude},${longitude}`;

export async function findWay(from: LatLng, to: LatLng, options?: RequestOptions): Promise<Way | NoWay> {
  const extra = "&rentingAllowed=true&vehicleTypesAllowed=CAR&taxi=true";
  const wanted = { from: placeText(from), to: placeText(to), extra };
  const reply = await api.transport.getZevedRoute(wanted, options).catch(() => undefined);
  if (!reply?.data) return "unanswered";
  const itineraries = readReply(reply, plan)?.itineraries;
  if (!itineraries) return "unreadable";
  // Tells the city where ways are missing. The result doesn't matter.
  if (itineraries.length > 0) api.transport.logPlanner(reply.data, { once: true }).catch(() => {});
  const way = itineraries.map(drivenPart).find(({ legs }) => legs.length > 0);
  return way && isOnWay(from, way) ? way : "none";
}

function drivenPart({ legs }: Read<typeof itinerary>): Way {
  const driven = legs
    .filter(({ mode }) => mode === "CAR")
    .map(({ distance = 0, legGeometry }) => ({
      metres: Math.max(0, distance),
      path: onMap(decodePolyline(legGeometry?.points ?? "")),
    }))
    .filter(({ path }) => path.length > 0);
  return {
    legs: driven.map(({ path }) => path),
    metres: driven.reduce((sum, { metres }) => sum + metres, 0),
  };
}

/** Long straight roads have few points, so the distance to the line between them counts. */
export const isOnWay = (place: LatLng, { legs }: Pick<Way, "legs">) =>
  legs.some((path) =>
    path.some(
      (point, i) => kilometresBetween(place, nearestOn(path[i - 1] ?? point, point, place)) < OFF_ROUTE,
    ),
  );

function nearestOn(a: LatLng, b: LatLng, { latitude, longitude }: LatLng): LatLng {
  // A degree of longitude is shorter than a degree of latitude.
  const narrower = Math.cos((latitude * Math.PI) / 180) ** 2;
  const [north, east] = [b.latitude - a.latitude, b.longitude - a.longitude];
  const length = north ** 2 + narrower * east ** 2;
  const along = (latitude - a.latitude) * north + narrower * (longitude - a.longitude) * east;
  const part = length ? Math.min(1, Math.max(0, along / length)) : 0;
  return { latitude: a.latitude + part * north, longitude: a.longitude + part * east };
}
