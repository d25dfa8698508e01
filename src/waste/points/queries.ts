import { api } from "@/services/api";
import type { TextFormatted } from "@/ui/formatted-text";
import type { LatLng } from "@/ui/map";
import { useAnswer } from "@/ui/use-answer";

/** Where people bring what doesn't go into their bins. */
export interface CollectionPoint {
  title: string;
  address: string;
  hours: string;
  /** What it takes. */
  description: string;
  /** Latitude and longitude, as numbers or as texts. */
  coords: readonly [number | string, number | string];
}

export interface CollectionPoints {
  title: string;
  text: TextFormatted;
  sec2Text?: TextFormatted;
  sec3Text?: TextFormatted;
  locations?: readonly CollectionPoint[];
}

export const locationOf = ({ coords: [latitude, longitude] }: CollectionPoint): LatLng => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

export const useCollectionPoints = () =>
  useAnswer({
    queryKey: ["collection points"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getPszok(options),
    read: ({ pszok }: { pszok?: CollectionPoints }) => (pszok?.text?.length ? pszok : undefined),
    alerts: ["WASTES_PSZOK_NETWORK_FAILED_ERROR", "WASTES_PSZOK_NETWORK_UNKNOWN_ERROR"],
  });
