import { useAnswer } from "@/ui/answer/use-answer";
import { usePageShown } from "@/ui/pages";
import { vehiclesOfTrip } from "./questions";
import { callsOf, isLater, nextStopOf } from "./trip";
import { useTicks } from "./use-live-stop";
import type { ViewOf } from "./views";

/** A trip as it is now: its vehicle, and the times that this one keeps. */
export function useTrip({ route, trip, from }: ViewOf<"trip">) {
  useTicks();
  const isShown = usePageShown();
  const isToday = !isLater(trip);
  const { data, dataUpdatedAt } = useAnswer({ ...vehiclesOfTrip(trip.id), isPaused: !isToday || !isShown });
  // Some trips have the same number every day.
  const live = isToday ? data : undefined;
  const now = live?.times ? { ...trip, times: live.times } : trip;
  const calls = callsOf(route, now);
  return {
    trip: now,
    calls,
    /** The stop that counts: where the person wants to get on, or the next one. */
    current: from ?? nextStopOf(calls),
    vehicles: live?.vehicles ?? [],
    updatedAt: dataUpdatedAt,
  };
}
