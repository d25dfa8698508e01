import { DateTime } from "luxon";
import type { SentAbsences } from "@/services/api/children";
import { isYes } from "@/services/values";

/** All days are texts, such as "2026-02-14". */
export interface Absences {
  /** The days on which the child is reported absent, and whether the absence is justified. */
  reported: ReadonlyMap<string, boolean>;
  /** Days on which the kindergarten is closed. */
  closed: ReadonlySet<string>;
}

/** The parent's changes: true for a day on which the child is to be absent, false for one on which it isn't. */
export type Wishes = ReadonlyMap<string, boolean>;

export const absencesIn = ({ selected, disabled }: SentAbsences): Absences => ({
  reported: new Map(selected?.map(({ day, is_justified }) => [day, isYes(is_justified)])),
  closed: new Set(disabled),
});

export const isAbsent = ({ reported }: Absences, wishes: Wishes, day: string) =>
  wishes.get(day) ?? reported.has(day);

/** On a day when the kindergarten is closed, a report can only be taken back. */
export const canChange = ({ reported, closed }: Absences, day: string) =>
  day >= DateTime.now().toISODate() &&
  DateTime.fromISO(day).weekday <= 5 &&
  (reported.has(day) || !closed.has(day));

/** The days that have to be changed to match the parent's wishes. Days on which the child comes after all are first. */
export function daysToChange(absences: Absences, wishes: Wishes): string[] {
  const changed = [...wishes].filter(
    ([day, isAway]) => isAway !== absences.reported.has(day) && canChange(absences, day),
  );
  return [...changed.filter(([, isAway]) => !isAway), ...changed.filter(([, isAway]) => isAway)].map(
    ([day]) => day,
  );
}
