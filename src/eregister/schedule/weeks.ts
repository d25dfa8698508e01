import { daysLater } from "@/ui/calendar";

// All days are texts, such as "2026-02-14"; weeks are known by their Monday.

const DAY = 86_400_000;

/** The weeks in which there is something. */
export function weeksWith(days: Iterable<string>): string[] {
  const readable = [...new Set(days)].filter(Date.parse);
  const mondays = readable.map((day) => daysLater(day, -((new Date(day).getUTCDay() + 6) % 7)));
  return [...new Set(mondays)].sort();
}

/** The week that somebody wants to see now. From noon of a Sunday on it is the next one, if there is something in it. */
export function nearestWeek(mondays: readonly string[], now = Date.now()): string | undefined {
  const distance = (monday: string) => {
    const start = Date.parse(monday);
    const sunday = start + 6 * DAY;
    return start <= now && now < sunday ? 0 : Math.min(Math.abs(start - now), Math.abs(sunday - now));
  };
  return [...mondays].sort((one, other) => distance(one) - distance(other))[0];
}
