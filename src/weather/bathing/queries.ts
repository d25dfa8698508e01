import { api } from "@/services/api";
import { useAnswer } from "@/ui/use-answer";
import { type BathingSite, sitesIn } from "./site";

export const useBathingSites = () =>
  useAnswer({
    queryKey: ["bathing sites"],
    // The flag may change any time.
    staleTime: 60_000,
    ask: (options) => api.pools.get(options),
    read: ({ pools }: { pools?: Record<string, Partial<BathingSite> | null> }) => pools && sitesIn(pools),
    alerts: ["POOLS_LISTS_NETWORK_FAILED_ERROR", "POOLS_LISTS_NETWORK_UKNOWN_ERROR"],
  });
