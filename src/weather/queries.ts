import { useEffect, useEffectEvent, useRef } from "react";
import { useAnswer } from "@/ui/answer/use-answer";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { forecastQuestion } from "./forecast";
import { forecastTime } from "./tools";

const TEN_MINUTES = 600_000;
const HOUR = 6 * TEN_MINUTES;

/** The forecast that all screens share. It is good for ten minutes, and at most until the next full hour. */
export function useForecast() {
  const since = forecastTime() ?? 0;
  return useAnswer({ ...forecastQuestion, staleTime: Math.min(TEN_MINUTES, HOUR - (since % HOUR)) });
}

/**
 * Keeps the forecast up to date while the screen is in front. A message says if only the old one is there: after each failure, or
 * at most once an hour with `rarely`.
 */
export function useFreshForecast({ rarely }: { rarely?: boolean } = {}) {
  const { alert, isRefetchError, errorUpdatedAt } = useForecast();
  const { setAlert } = useScreen();
  const isInFront = useIsInFront();
  const toldAt = useRef(0);
  const tell = useEffectEvent(() => {
    if (!isInFront || !isRefetchError || !alert) return;
    if (rarely && errorUpdatedAt - toldAt.current < HOUR) return;
    toldAt.current = errorUpdatedAt;
    setAlert({ alert });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure is told once
  useEffect(() => tell(), [errorUpdatedAt]);
}
