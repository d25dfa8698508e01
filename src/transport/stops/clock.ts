import { DateTime } from "luxon";
import { addZero } from "@/services/text";

/** The minutes since midnight for a time such as "13:05:00". Seconds are ignored. */
export const getMinutes = (time = "") => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return 60 * hours + minutes;
};

/** The current time in minutes since midnight. */
export const minutesNow = () => getMinutes(DateTime.now().toFormat("HH:mm"));

/** In minutes. */
export const DAY = 24 * 60;

/** When the day of a timetable began, in minutes after today's midnight: below 0 if midnight has passed since. */
export const midnightOf = ({ day }: { day?: string }) =>
  day ? Math.round(DateTime.fromISO(day).diff(DateTime.now().startOf("day"), "days").days) * DAY : 0;

/** Formats minutes as a time of day: 1445 is 00:05, and -5 is 23:55. */
export function getTimeFromMinutesFiltered(minutes: number) {
  const ofDay = ((minutes % DAY) + DAY) % DAY;
  return `${addZero(Math.floor(ofDay / 60))}:${addZero(ofDay % 60)}`;
}

/** After midnight, the server's hours go on past 24. */
const fixOver24h = (time: string) => {
  const [hours = "", ...rest] = time.split(":");
  return Number(hours) > 23 ? [addZero(Number(hours) - 24), ...rest].join(":") : time;
};

/** HH:MM of a server's time. */
export const clockTime = (time = "") => fixOver24h(time).slice(0, 5);
