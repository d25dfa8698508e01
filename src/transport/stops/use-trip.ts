import { useAnswer } from "@/ui/answer/use-answer";
import { useTime } from "@/ui/screen/use-time";
import { vehiclesOfTrip } from "./queries";
import { callsOf, isLater, nextStopOf } from "./trip";
import { TICK } from "./use-live-stop";
import type { ViewOf } from "./views";

/** A trip with its vehicles and live times. */
export function useTrip({ route, trip, from }: ViewOf<"trip">) {
  useTime(TICK);
  const isToday = !isLater(trip);
  const { data, dataUpdatedAt } = useAnswer({ ...vehiclesOfTrip(trip.id), isPaused: !isToday });
  // Some trips have the same number every day, so today's vehicles would answer for a later day.
  const live = isToday ? data : undefined;
  const now = live?.times ? { ...trip, times: live.times, day: live.day } : trip;
  const calls = callsOf(route, now);
  return {
    trip: now,
    calls,
    /** The current stop: where the user wants to get on, or the next one. */
    current: from ?? nextStopOf(calls),
    vehicles: live?.vehicles ?? [],
    updatedAt: dataUpdatedAt,
  };
}
