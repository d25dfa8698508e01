import { useEffect, useState } from "react";
import { useAnswer } from "@/ui/answer/use-answer";
import { usePageShown } from "@/ui/pages";
import { stopWithDepartures } from "./questions";
import type { Stop } from "./records";

/** Draws the caller anew every so often: minutes go on also while no answer comes. */
export function useTicks(every = 10_000) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), every);
    return () => clearInterval(timer);
  }, [every]);
  return now;
}

/** How often an open stop is asked for. */
export const STOP_EVERY = 60_000;

/** An open stop with its departures. What shows stays when an answer is lost. */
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
