import { DateTime } from "luxon";
import { filled, flag, from, list, type Read, record, text } from "@/services/replies";

/** All days are texts, such as "2026-02-14". */
export const absences = from(
  record(
    {},
    {
      selected: list(record({ day: filled }, { is_justified: flag })),
      disabled: list(text),
      /** Why the kindergarten doesn't tell the days. */
      error: text,
    },
  ),
  ({ selected, disabled, error }) => ({
    /** The days on which the child is reported absent, and whether the absence is justified. */
    reported: new Map(selected.map(({ day, is_justified = false }) => [day, is_justified])),
    /** Days on which the kindergarten is closed. */
    closed: new Set(disabled),
    error,
  }),
);
export interface Absences extends Read<typeof absences> {}

/** The parent's changes: true for a day on which the child is to be absent, false for one on which it isn't. */
export type Wishes = { readonly [day: string]: boolean };

/** On a day when the kindergarten is closed, a report can only be taken back. */
export const canChange = ({ reported, closed }: Absences, day: string) =>
  day >= DateTime.now().toISODate() &&
  DateTime.fromISO(day).weekday <= 5 &&
  (reported.has(day) || !closed.has(day));

/** A wish for a day that can't be changed any more counts for nothing. */
export const isAbsent = (absences: Absences, wishes: Wishes, day: string) =>
  (canChange(absences, day) ? wishes[day] : undefined) ?? absences.reported.has(day);

/** The wishes after a tap on a day. What was only undone is no wish: the other parent may report that day later. */
export function withTurned(absences: Absences, wishes: Wishes, day: string): Wishes {
  const { [day]: _, ...others } = wishes;
  const isWanted = !isAbsent(absences, wishes, day);
  return isWanted === absences.reported.has(day) ? others : { ...others, [day]: isWanted };
}

/** The days that have to be changed to match the parent's wishes. Days on which the child comes after all are first. */
export function daysToChange(absences: Absences, wishes: Wishes): string[] {
  const { reported } = absences;
  const changed = Object.keys(wishes).filter((day) => isAbsent(absences, wishes, day) !== reported.has(day));
  return [...changed.filter((day) => reported.has(day)), ...changed.filter((day) => !reported.has(day))];
}

/** Whether the kindergarten has closed a coming day since the parent marked it. */
export const isTooLate = (absences: Absences, wishes: Wishes) =>
  Object.keys(wishes).some(
    (day) => day >= DateTime.now().toISODate() && isAbsent(absences, wishes, day) !== wishes[day],
  );
