import { QueryClient, useQuery } from "@tanstack/react-query";
import { findOwnPosition, sayServiceIsOff } from "@/services/location";
import { haversineDistanceKm } from "@/ui/map";
import { usePageShown } from "@/ui/pages/shown";
import { useScreen } from "@/ui/screen/use-screen";
import type { BathingSite } from "./site";

/** How old a position may be, in milliseconds. */
const OLDEST = 10_000;

/**
 * Keeps the own position, apart from the city's answers, which are forgotten when a session ends. It is asked for only once,
 * since Android takes a second refusal as final.
 */
const positions = new QueryClient({
  defaultOptions: {
    queries: { networkMode: "always", retry: false, staleTime: Number.POSITIVE_INFINITY, gcTime: 0 },
  },
});

/**
 * Returns a function that gives the distance to a site in kilometres: undefined until it is known, 0 if the phone doesn't
 * tell its position. The list finds out the position, also for the sites that are opened from it.
 */
export function useDistances() {
  const { name } = useScreen();
  const isShown = usePageShown();
  const onServiceOff = () =>
    sayServiceIsOff("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location", name);
  const { data: own, isFetching } = useQuery(
    {
      queryKey: ["own position"],
      enabled: isShown,
      queryFn: async () => (await findOwnPosition({ onServiceOff, whenFocused: name }, OLDEST)) ?? false,
    },
    positions,
  );
  return (site: BathingSite): number | undefined => {
    if (!own) return isFetching ? undefined : 0;
    const { latitude, longitude } = site.center;
    return Math.round(100 * haversineDistanceKm(own.latitude, own.longitude, latitude, longitude)) / 100;
  };
}
