import { useRegister } from "../pupil";
import { tryGetTerminarz } from "./events/calendar";
import { tryGetMonth } from "./timetables";

/** How the lessons come about in the month of this day. */
export const useTimetable = (day: string) =>
  useRegister({
    queryKey: ["timetable", day.slice(0, 7)],
    ask: (client) => tryGetMonth(client, day),
    alert: "EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR",
  });

/** What happens at school in the month of this day; null when the school keeps no calendar. */
export const useEvents = (day: string) =>
  useRegister({
    queryKey: ["calendar", day.slice(0, 7)],
    ask: (client, dataset) =>
      tryGetTerminarz(client, dataset, { year: Number(day.slice(0, 4)), month: Number(day.slice(5, 7)) }),
    alert: "EDUCATION_STUDENT_CALENDAR_NETWORK_UKNOWN_ERROR",
  });
