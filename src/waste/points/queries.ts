import { api } from "@/services/api";
import { useAnswer } from "@/ui/answer/use-answer";
import type { TextFormatted } from "@/ui/formatted-text";

/** A point for waste that doesn't go into the bins. */
export interface CollectionPoint {
  title: string;
  address: string;
  hours: string;
  /** What can be brought there. */
  description: string;
  /** Latitude and longitude, as numbers or as texts. */
  coords: readonly [number | string, number | string] | null;
}

export interface CollectionPoints {
  title: string;
  text: TextFormatted;
  sec2Text?: TextFormatted | null;
  sec3Text?: TextFormatted | null;
  locations?: readonly CollectionPoint[] | null;
}

/** The points that have a place on the map. */
export const placedOf = (points: readonly CollectionPoint[]) =>
  points.flatMap(({ coords, ...point }) => {
    const [latitude, longitude] = Array.isArray(coords) ? coords.map(Number) : [];
    return latitude && longitude ? { ...point, location: { latitude, longitude } } : [];
  });

export type PlacedPoint = ReturnType<typeof placedOf>[number];

export const useCollectionPoints = () =>
  useAnswer({
    queryKey: ["collection points"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getPszok(options),
    read: ({ pszok }: { pszok?: CollectionPoints }) => (pszok?.text?.length ? pszok : undefined),
    alerts: ["WASTES_PSZOK_NETWORK_FAILED_ERROR", "WASTES_PSZOK_NETWORK_UNKNOWN_ERROR"],
  });
