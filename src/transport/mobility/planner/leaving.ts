import { DateTime } from "luxon";
import type { Translator } from "@/i18n";
import { datePicker } from "@/platform/date-picker";

/** Asks for a day and then for a time, up to a week ahead. Whoever closes a dialog leaves now. */
export async function pickLeaving(): Promise<number | undefined> {
  const now = DateTime.now();
  const [today, latest] = [now, now.plus({ days: 7 })].map((day) => day.toFormat("yyyy-MM-dd")) as [
    string,
    string,
  ];
  const day = await datePicker.pickDay(today, { earliest: today, latest });
  const time = day && (await datePicker.pickTime(now.toFormat("HH:mm")));
  return time ? DateTime.fromISO(`${day}T${time}`).toMillis() : undefined;
}

export const leavingText = (leaveAt: number | undefined, t: Translator<"transport">) =>
  leaveAt === undefined
    ? t.text("leave_now")
    : `${t.text("leave_at")} ${DateTime.fromMillis(leaveAt).toFormat("HH:mm (dd.MM)")}`;
