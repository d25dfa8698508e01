import { QueryClient, useQuery } from "@tanstack/react-query";
import { findOwnPosition, sayServiceIsOff } from "@/services/location";
import { haversineDistanceKm } from "@/ui/map";
import { usePageShown } from "@/ui/pages/shown";
import { useScreen } from "@/ui/screen/use-screen";
import { type BathingSite, placeOf } from "./site";

/** In milliseconds. */
const OLDEST = 10_000;

/**
 * Not among the city's answers: it has nothing to do with who is signed in. Nobody is asked twice, since the phone takes a
 * second refusal as final.
 */
const positions = new QueryClient({
  defaultOptions: {
    queries: { networkMode: "always", retry: false, staleTime: Number.POSITIVE_INFINITY, gcTime: 0 },
  },
});

/**
 * Gives the distance to a site in kilometres: nothing until it is known, 0 if the phone doesn't tell. The list finds out
 * where the person is, also for the sites that are opened from it.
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
    const { latitude, longitude } = placeOf(site);
    return Math.round(100 * haversineDistanceKm(own.latitude, own.longitude, latitude, longitude)) / 100;
  };
}
