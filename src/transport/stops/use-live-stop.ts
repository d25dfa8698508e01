import { useEffect, useState } from "react";
import { useAnswer } from "@/ui/answer/use-answer";
import { usePageShown } from "@/ui/pages";
import { stopWithDepartures } from "./questions";
import type { Stop } from "./records";

/** Renders the caller again every 10 seconds, so that the minutes until a departure go on without a new answer. */
export function useTicks(every = 10_000) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), every);
    return () => clearInterval(timer);
  }, [every]);
  return now;
}

/** How often an open stop is updated, in milliseconds. */
export const STOP_EVERY = 60_000;

/** An open stop with its departures, updated while it shows. If an update fails, the last departures stay. */
export function useLiveStop(stop: Stop) {
  useTicks();
  const { data, dataUpdatedAt } = useAnswer({
    ...stopWithDepartures(stop.id),
    known: stop,
    every: STOP_EVERY,
    isPaused: !usePageShown(),
    isQuiet: true,
  });
  return { stop: data ?? stop, updatedAt: dataUpdatedAt };
}
