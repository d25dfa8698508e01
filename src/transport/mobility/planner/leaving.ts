import { DateTime } from "luxon";
import type { Translator } from "@/i18n";
import { datePicker } from "@/platform/date-picker";

/**
 * Asks for a day and then for a time, up to a week ahead. Closing a dialog means "now". So does accepting the
 * proposed time, even if it has passed meanwhile.
 */
export async function pickLeaving(): Promise<number | undefined> {
  const now = DateTime.now();
  const [today, latest] = [now, now.plus({ days: 7 })].map((day) => day.toFormat("yyyy-MM-dd")) as [
    string,
    string,
  ];
  const day = await datePicker.pickDay(today, { earliest: today, latest });
  const proposed = now.toFormat("HH:mm");
  const time = day && (await datePicker.pickTime(proposed));
  if (!time) return;
  if (day === today && time === proposed) return Date.now();
  return DateTime.fromISO(`${day}T${time}`).set({ second: now.second }).toMillis();
}

export const leavingText = (leaveAt: number | undefined, t: Translator<"transport">) =>
  leaveAt === undefined
    ? t.text("leave_now")
    : `${t.text("leave_at")} ${DateTime.fromMillis(leaveAt).toFormat("HH:mm (dd.MM)")}`;
