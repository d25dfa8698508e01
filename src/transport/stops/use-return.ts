import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { usePageShown } from "@/transport/section";
import { useScreen } from "@/ui/screen/use-screen";

interface Answer {
  isStale: boolean;
  refetch: (options: { cancelRefetch: boolean }) => unknown;
}

/** What has grown old or never came is asked for when the person comes back from what lay over it, or another app. */
export function useReturn({ isStale, refetch }: Answer) {
  const { isInFront } = useScreen();
  const isPageShown = usePageShown();
  const isShown = isInFront && isPageShown;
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
