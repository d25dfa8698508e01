import { DateTime } from "luxon";
import type { PartnerRecord } from "./partner";

export type WeeklyHours = PartnerRecord["hours"];

const DAY = 24 * 60;

function minutesOf(time = "") {
  const [hours = "", minutes = ""] = time.split(":");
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

/** Undefined for a partner without any hours, such as one who works by appointment. */
export function isOpenAt(hours: WeeklyHours, now: DateTime = DateTime.now()): boolean | undefined {
  if (!Object.values(hours).some(Boolean)) return;
  const minute = 60 * now.hour + now.minute + 1;
  const yesterday = now.weekday === 1 ? 7 : now.weekday - 1;
  return isOpenOn(hours, now.weekday, minute) || isOpenOn(hours, yesterday, minute + DAY);
}
