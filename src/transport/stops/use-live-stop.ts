import { useAnswer } from "@/ui/answer/use-answer";
import { useTime } from "@/ui/screen/use-time";
import { stopWithDepartures } from "./queries";
import type { Stop } from "./records";

/** How often the minutes until a departure are updated, in milliseconds. */
export const TICK = 10_000;

/** How often an open stop is updated, in milliseconds. */
export const STOP_EVERY = 60_000;

/** An open stop with its departures, updated while it shows. If an update fails, the last departures stay. */
export function useLiveStop(stop: Stop) {
  useTime(TICK);
  const { data, dataUpdatedAt } = useAnswer({
    ...stopWithDepartures(stop.id),
    known: stop,
    every: STOP_EVERY,
    isQuiet: true,
  });
  return { stop: data ?? stop, updatedAt: dataUpdatedAt };
}
