import { DateTime } from "luxon";

/** Days are texts everywhere: "2026-02-14". */
export const today = () => DateTime.now().toISODate();

const DAY = 86_400_000;

/** Without luxon, since it is called for all days of a year at once. */
export const daysLater = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

export const firstDay = (day: string) => `${day.slice(0, 8)}01`;

export const monthsLater = (day: string, months: number) =>
  `${DateTime.fromISO(firstDay(day)).plus({ months }).toISODate()}`;

/** The weeks that a month touches, each from Monday to Sunday. */
export function wholeWeeks(month: string): string[][] {
  const first = DateTime.fromISO(firstDay(month));
  const monday = daysLater(firstDay(month), 1 - first.weekday);
  const weeks = Math.ceil((first.weekday - 1 + Number(first.daysInMonth)) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => daysLater(monday, 7 * week + day)),
  );
}

export const isSameMonth = (day: string, other: string) => day.slice(0, 7) === other.slice(0, 7);

/** The weeks of a month, with undefined in place of the days of other months. */
export const weeksOf = (month: string): (string | undefined)[][] =>
  wholeWeeks(month).map((week) => week.map((day) => (isSameMonth(day, month) ? day : undefined)));
