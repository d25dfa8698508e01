import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from "react";
import { Common, useCommon } from "@/common";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";

/** Asks for a newer forecast. */
function useRefresh() {
  const { t } = useLang();
  const { name } = useScreen();
  return () => Common.weatherTools.refresh?.(undefined, t, name);
}

/** Asks for a new forecast when the screen comes to the front and the current one is too old. */
export function useFreshForecast() {
  const isInFront = useIsInFront();
  const refresh = useRefresh();
  const actualize = useEffectEvent(() => {
    const { isFresh, loading } = Common.weatherTools;
    if (!isFresh && !loading) refresh();
  });
  useEffect(() => {
    if (isInFront) actualize();
  }, [isInFront]);
}

interface Props<Part> {
  part: Part | undefined;
  /** Drawn until the part has come. */
  skeleton: ReactNode;
  children: (part: Part) => ReactNode;
}

/** Draws a part of the forecast, a skeleton while it is loading, or the way to try again. */
export function ForecastPart<Part>({ part, skeleton, children }: Props<Part>) {
  const { t } = useLang("alerts");
  const refresh = useRefresh();
  const isMissing = useCommon(
    ({ weatherTools: { missing, loaded, loading } }) => missing || (loaded && !loading),
  );
  if (part && !Common.forceSkeletons) return children(part);
  if (isMissing) return <NothingCame text={t.text("WEATHER_NETWORK_FAILED_ERROR")} onRetry={refresh} />;
  return skeleton;
}

/** For the `refreshControl` of a list: pulling it down loads a new forecast. */
export function PullForForecast(props: Partial<ComponentProps<typeof PullToRefresh>>) {
  const isLoading = useCommon(({ weatherTools }) => Boolean(weatherTools.loading));
  return <PullToRefresh {...props} refreshing={isLoading} onRefresh={useRefresh()} />;
}
