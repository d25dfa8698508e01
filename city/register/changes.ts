import { DateTime } from "luxon";
import type { SchoolData } from "../data/schools";
import { day, taughtOn } from "./school";

export const weekdayOf = (date: string) => DateTime.fromISO(date).weekday;

type Kind = "cancelled" | "shifted" | "replaced";

/** Changed lessons: days from today, and the position among the day's lessons; -1 is the last. */
const plan: [ahead: number, index: number, kind: Kind][] = [
  [0, -1, "cancelled"],
  [1, 0, "replaced"],
  [2, -1, "cancelled"],
  [4, 1, "shifted"],
];

/** Substitutions and cancelled lessons around today. */
export const changesOf = (school: SchoolData) =>
  plan.flatMap(([ahead, index, kind], place) => {
    const date = day(ahead);
    const taught = taughtOn(school, weekdayOf(date)).at(index);
    return taught ? [{ Id: place + 1, date, kind, ...taught }] : [];
  });
