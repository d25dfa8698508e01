import { api } from "@/services/api";
import { formatted } from "@/services/formatted";
import { from, list, number, type Read, record, text } from "@/services/replies";
import { useAnswer } from "@/ui/answer/use-answer";

/** A point for waste that doesn't go into the bins. */
const point = record(
  {},
  {
    title: text,
    address: text,
    hours: text,
    /** What can be brought there. */
    description: text,
    /** Latitude and longitude. */
    coords: list(number),
  },
);
export interface CollectionPoint extends Read<typeof point> {}

const collectionPoints = record(
  { text: formatted },
  { title: text, sec2Text: formatted, sec3Text: formatted, locations: list(point) },
);
export interface CollectionPoints extends Read<typeof collectionPoints> {}

/** The points that have a place on the map. */
export const placedOf = (points: readonly CollectionPoint[]) =>
  points.flatMap(({ coords: [latitude, longitude], ...point }) =>
    latitude && longitude ? { ...point, location: { latitude, longitude } } : [],
  );

export type PlacedPoint = ReturnType<typeof placedOf>[number];

export const useCollectionPoints = () =>
  useAnswer({
    queryKey: ["collection points"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getPszok(options),
    read: from({ pszok: collectionPoints }, ({ pszok }) => pszok),
    alerts: ["WASTES_PSZOK_NETWORK_FAILED_ERROR", "WASTES_PSZOK_NETWORK_UNKNOWN_ERROR"],
  });
