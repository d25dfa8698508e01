import { useRegister } from "../pupil";
import { tryGetMonth } from "./timetables";

/** How the lessons come about in the month of this day. */
export const useTimetable = (day: string) =>
  useRegister({
    queryKey: ["timetable", day.slice(0, 7)],
    ask: (client) => tryGetMonth(client, day),
    alert: "EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR",
  });
