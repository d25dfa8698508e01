import { DateTime } from "luxon";
import type { AlertKey } from "@/i18n";

const SATURDAY = 6;

/** Why bulky waste can't be collected on a day, written as 2030-01-31. Undefined if it can. */
export function dayError(day: string, now: DateTime): AlertKey | undefined {
  if (day <= now.toFormat("yyyy-MM-dd")) return "WASTES_FUTURE_ONLY_ALLOWED";
  if (DateTime.fromISO(day).weekday !== SATURDAY) return "WASTES_SATURDAYS_ONLY_ALLOWED";
}
