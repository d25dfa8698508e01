import type { DateTime } from "luxon";

const [FRIDAY, SATURDAY, SUNDAY] = [5, 6, 7];
/** The hour on Fridays at which the next week opens. Until then nothing can be booked that day. */
const OPENS_AT = 7;

export const isBeforeOpening = (now: DateTime) => now.weekday === FRIDAY && now.hour < OPENS_AT;

/** The first day that the calendar offers. */
export function firstOffered(now: DateTime, hasSaturdays: boolean): DateTime {
  let day = now.startOf("day").plus({ days: isBeforeOpening(now) ? 0 : 1 });
  while (day.weekday === SUNDAY || (day.weekday === SATURDAY && !hasSaturdays)) day = day.plus({ days: 1 });
  return day;
}

/** The days of the week that can be booked, in order. With Saturdays, the week begins on a Saturday. */
export function openWeek(now: DateTime, hasSaturdays: boolean): { day: DateTime; isOver: boolean }[] {
  const first = firstOffered(now, hasSaturdays);
  const begins = hasSaturdays
    ? first.minus({ days: (first.weekday + 1) % 7 })
    : first.minus({ days: first.weekday - 1 });
  const offsets = hasSaturdays ? [0, 2, 3, 4, 5, 6] : [0, 1, 2, 3, 4];
  return offsets.map((days) => {
    const day = begins.plus({ days });
    return { day, isOver: day <= now.startOf("day") };
  });
}

/** The milliseconds until the next week opens. */
export function untilOpening(now: DateTime): number {
  const friday = now.plus({ days: (FRIDAY - now.weekday + 7) % 7 }).set({ hour: OPENS_AT, minute: 0 });
  return (friday > now ? friday : friday.plus({ weeks: 1 })).toMillis() - now.toMillis();
}
