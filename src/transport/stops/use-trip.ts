import { useAnswer } from "@/ui/use-answer";
import { VEHICLES_EVERY, vehiclesOfTrip } from "./questions";
import { callsOf, nextStopOf } from "./trip";
import { useTicks } from "./use-live-stop";
import type { ViewOf } from "./views";

/** A trip as it is now: its vehicle, and the times that this one keeps. */
export function useTrip({ route, trip, from }: ViewOf<"trip">) {
  useTicks();
  const live = useAnswer({ ...vehiclesOfTrip(trip.id), every: VEHICLES_EVERY });
  const now = live.data?.times ? { ...trip, times: live.data.times } : trip;
  const calls = callsOf(route, now);
  return {
    trip: now,
    calls,
    /** The stop that counts: where the person wants to get on, or the next one. */
    current: from ?? nextStopOf(calls),
    vehicles: live.data?.vehicles ?? [],
    updatedAt: live.dataUpdatedAt,
  };
}
