import { useEffect, useEffectEvent } from "react";
import { api } from "@/services/api";
import { useAnswer } from "@/ui/answer/use-answer";
import { usePageShown } from "@/ui/pages/shown";
import { sitesIn } from "./site";

/** The sites are loaded before their page is on show. Until then, a failure shows no message. */
export function useBathingSites() {
  const isShown = usePageShown();
  const answer = useAnswer({
    queryKey: ["bathing sites"],
    // The flag can change at any time.
    staleTime: 60_000,
    isQuiet: !isShown,
    ask: (options) => api.pools.get(options),
    read: sitesIn,
    alerts: ["POOLS_LISTS_NETWORK_FAILED_ERROR", "POOLS_LISTS_NETWORK_UKNOWN_ERROR"],
  });
  const askAgain = useEffectEvent(() => {
    if (answer.isLoadingError) answer.refetch();
  });
  useEffect(() => {
    if (isShown) askAgain();
  }, [isShown]);
  return answer;
}
