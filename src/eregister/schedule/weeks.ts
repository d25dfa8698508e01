import { daysLater } from "@/ui/calendar";

// All days are texts, such as "2026-02-14". A week is named by its Monday.

const DAY = 86_400_000;

/** The weeks that have any of these days. */
export function weeksWith(days: Iterable<string>): string[] {
  const readable = [...new Set(days)].filter(Date.parse);
  const mondays = readable.map((day) => daysLater(day, -((new Date(day).getUTCDay() + 6) % 7)));
  return [...new Set(mondays)].sort();
}

/** The week to show first: the current one, or from noon on Sunday the next one, if it has entries. */
export function nearestWeek(mondays: readonly string[], now = Date.now()): string | undefined {
  const distance = (monday: string) => {
    const start = Date.parse(monday);
    const sunday = start + 6 * DAY;
    return start <= now && now < sunday ? 0 : Math.min(Math.abs(start - now), Math.abs(sunday - now));
  };
  return [...mondays].sort((one, other) => distance(one) - distance(other))[0];
}
