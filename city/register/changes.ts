import { DateTime } from "luxon";
import type { SchoolData } from "../data/schools";
import { day, taughtOn } from "./school";

export const weekdayOf = (date: string) => DateTime.fromISO(date).weekday;

type Kind = "cancelled" | "shifted" | "replaced";

/** In how many days a lesson won't be as the timetable says, and its place among the day's lessons; -1 is the last. */
const plan: [ahead: number, index: number, kind: Kind][] = [
  [0, -1, "cancelled"],
  [1, 0, "replaced"],
  [2, -1, "cancelled"],
  [4, 1, "shifted"],
];

/** What becomes of lessons around today. */
export const changesOf = (school: SchoolData) =>
  plan.flatMap(([ahead, index, kind], place) => {
    const date = day(ahead);
    const taught = taughtOn(school, weekdayOf(date)).at(index);
    return taught ? [{ Id: place + 1, date, kind, ...taught }] : [];
  });
