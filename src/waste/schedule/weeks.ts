import { DateTime } from "luxon";

/** The weeks that a month touches, each from Monday to Sunday. Days are texts, such as "2026-02-14". */
export function wholeWeeks(month: string): string[][] {
  const first = DateTime.fromISO(month).startOf("month");
  const start = first.startOf("week");
  const weeks = Math.ceil((first.weekday - 1 + (first.daysInMonth ?? 0)) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => start.plus({ days: 7 * week + day }).toFormat("yyyy-MM-dd")),
  );
}
