import type { ComponentProps, ReactNode } from "react";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import type { Forecast } from "./forecast";
import { useForecast } from "./queries";

interface Props<Part> {
  /** Takes the part out of the forecast, if it is there. */
  of: (forecast: Forecast) => Part | undefined;
  /** Drawn until the forecast has come. */
  skeleton: ReactNode;
  children: (part: Part) => ReactNode;
}

/** Draws a part of the forecast, a skeleton while it is loading, or the way to try again. */
export function ForecastPart<Part>({ of, skeleton, children }: Props<Part>) {
  const { t } = useLang("alerts");
  const { data, alert, isFetching, refetch } = useForecast();
  const part = data && of(data);
  if (part && !Common.forceSkeletons) return children(part);
  if (alert || (data && !isFetching))
    return <NothingCame text={t.text("WEATHER_NETWORK_FAILED_ERROR")} onRetry={refetch} />;
  return skeleton;
}

/** For the `refreshControl` of a list: pulling it down loads a new forecast. */
export function PullForForecast(props: Omit<ComponentProps<typeof PullToRefresh>, "answer" | "isLoading">) {
  const { isFetching, refetch } = useForecast();
  // `useFreshForecast` says if it fails.
  return <PullToRefresh {...props} answer={{ refetch }} isLoading={isFetching} />;
}
