import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { useIsInSight } from "@/ui/screen/use-screen";

interface Answer {
  isStale: boolean;
  refetch: (options: { cancelRefetch: boolean }) => unknown;
}

/** What has grown old or never came is asked for when the person comes back from what lay over it, or another app. */
export function useReturn({ isStale, refetch }: Answer) {
  const isShown = useIsInSight();
  const wasShown = useRef(isShown);
  const act = useEffectEvent(() => {
    if (isShown && isStale) refetch({ cancelRefetch: false });
  });
  useEffect(() => {
    if (isShown && !wasShown.current) act();
    wasShown.current = isShown;
  }, [isShown]);
  useEffect(() => {
    const listener = AppState.addEventListener("change", (state) => state === "active" && act());
    return () => listener.remove();
  }, []);
}
