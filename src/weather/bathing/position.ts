import { QueryClient, useQuery } from "@tanstack/react-query";
import type { AlertKey } from "@/i18n";
import { findOwnPosition } from "@/services/location";
import { say } from "@/services/say";
import { haversineDistanceKm } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { type BathingSite, placeOf } from "./site";

/** In milliseconds. */
const OLDEST = 10_000;

/** Not among the city's answers: it has nothing to do with who is signed in, and people aren't asked twice. */
const positions = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: "always",
      retry: false,
      refetchOnReconnect: false,
      refetchOnWindowFocus: false,
      // Where the phone didn't tell, the next screen may ask again.
      staleTime: ({ state }) => (state.data ? Number.POSITIVE_INFINITY : 0),
      gcTime: 0,
    },
  },
});

interface Off {
  alert: AlertKey;
  alertTag: string;
}

/**
 * Gives the distance to a site in kilometres: nothing until it is known, 0 if the phone doesn't tell. The list finds out
 * where the person is, and so do the sites that are opened from it only if it couldn't.
 */
export function useDistances({ alert, alertTag }: Off) {
  const { name } = useScreen();
  const onServiceOff = () => void say(alert, { whenFocused: name, alertTag, alertDoNotShowAgain: true });
  const { data: own, isFetching } = useQuery(
    {
      queryKey: ["own position"],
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
