import { DateTime } from "luxon";

/** Times of day such as "08:00" under `1_from` and `1_to` for Monday, up to 7 for Sunday. */
export type WeeklyHours = Readonly<Partial<Record<string, string | null>>>;

const DAY = 24 * 60;

function minutesOf(time: string | null | undefined) {
  const [hours = "", minutes = ""] = (time ?? "").split(":");
  return 60 * Number.parseInt(hours, 10) + Number.parseInt(minutes, 10);
}

/** Whether a partner that opens on this day is open at this minute, counted from that day's midnight. */
function isOpenOn(hours: WeeklyHours, day: number, minute: number) {
  if (!hours[`${day}_from`]) return false;
  const opens = minutesOf(hours[`${day}_from`]);
  const closes = minutesOf(hours[`${day}_to`]);
  // Closing at midnight or later means on the next day. Without a closing time, the partner closes at the end of the
  // day.
  const end = Number.isNaN(closes) ? DAY : closes <= opens ? closes + DAY : closes;
  return !(minute < opens) && minute <= end;
}

export function isOpenAt(hours: WeeklyHours | null | undefined, now: DateTime = DateTime.now()): boolean {
  if (!hours) return false;
  const minute = 60 * now.hour + now.minute + 1;
  const yesterday = now.weekday === 1 ? 7 : now.weekday - 1;
  return isOpenOn(hours, now.weekday, minute) || isOpenOn(hours, yesterday, minute + DAY);
}
