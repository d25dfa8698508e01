import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { useIsInSight } from "@/ui/screen/use-screen";

interface Answer {
  isStale: boolean;
  refetch: (options: { cancelRefetch: boolean }) => unknown;
}

/** Loads an answer again if it is outdated or missing, when the user comes back from another page, screen or app. */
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
