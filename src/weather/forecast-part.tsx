import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from "react";
import { Common, useCommon } from "@/common";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { useScreen } from "@/ui/screen/use-screen";

/** Asks for a newer forecast. */
function useRefresh() {
  const { t } = useLang();
  const { name } = useScreen();
  return () => Common.weatherTools.refresh?.(undefined, t, name);
}

/** Whoever comes to the screen finds the forecast of this hour. */
export function useFreshForecast() {
  const { isInFront } = useScreen();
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
  /** Stands for it until it comes. */
  skeleton: ReactNode;
  children: (part: Part) => ReactNode;
}

/** What is made of a part of the forecast. */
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

/** For a list: a pull brings a newer forecast, and a disc turns while one is on its way. */
export function PullForForecast(props: Partial<ComponentProps<typeof PullToRefresh>>) {
  const isLoading = useCommon(({ weatherTools }) => Boolean(weatherTools.loading));
  return <PullToRefresh {...props} refreshing={isLoading} onRefresh={useRefresh()} />;
}
