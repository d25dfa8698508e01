import { useEffect, useState } from "react";
import { useRegister } from "../pupil";
import { inEvents, type Month, tryGetTerminarz } from "./events/calendar";
import { type Timetable, tryGetMonth } from "./timetables";

/** The plan waits so many milliseconds for the cancelled lessons. */
const TIMEOUT = 4000;

/**
 * The lessons as they take place, in the month of this day. On a slow network the plan shows first, and the
 * cancelled lessons later.
 */
export function useTimetable(day: string) {
  const month = day.slice(0, 7);
  const [awaited, setAwaited] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setAwaited(month), TIMEOUT);
    return () => clearTimeout(timer);
  }, [month]);
  const { data, isLoading } = useRegister<Timetable>({
    queryKey: ["timetable", month],
    ask: (client, _school, before) => tryGetMonth(client, day, before),
    alert: "EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR",
  });
  return { data, isLoading: isLoading && awaited !== month };
}

export const NO_EVENTS = "EDUCATION_STUDENT_CALENDAR_NETWORK_UKNOWN_ERROR";

/** The school's calendar for the month of this day; null if the school has none. */
export const useEvents = (day: string) =>
  useRegister({
    queryKey: ["calendar", day.slice(0, 7)],
    needs: ["calendars"],
    names: inEvents,
    ask: (client, school, before?: Month | null) => {
      const [year, month] = day.split("-").map(Number) as [number, number];
      return tryGetTerminarz(client, school, { year, month, before });
    },
    alert: NO_EVENTS,
  });
