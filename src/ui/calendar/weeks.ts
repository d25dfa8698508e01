import { DateTime } from "luxon";

/** Days are texts everywhere: "2026-02-14". */
export const today = () => DateTime.now().toISODate();

const DAY = 86_400_000;

/** Quick enough for all days of a year at once, on any phone. */
export const daysLater = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

export const firstDay = (day: string) => `${day.slice(0, 8)}01`;

export const monthsLater = (day: string, months: number) =>
  `${DateTime.fromISO(firstDay(day)).plus({ months }).toISODate()}`;

/** The rows of a month, Monday first. Places without a day are empty. */
export function weeksOf(month: string): (string | undefined)[][] {
  const first = DateTime.fromISO(firstDay(month));
  const before = first.weekday - 1;
  const length = Number(first.daysInMonth);
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = 7 * week + weekday - before + 1;
      return day > 0 && day <= length ? `${month.slice(0, 8)}${`${day}`.padStart(2, "0")}` : undefined;
    }),
  );
}
