import { DateTime } from "luxon";
import type { Translator } from "@/i18n";

type Texts = Translator<"transport">;

/** Nothing for a time that the city hasn't told. */
export const clockTime = (milliseconds: number | string | null | undefined) =>
  Number(milliseconds) ? DateTime.fromMillis(Number(milliseconds)).toFormat("HH:mm") : "";

const twoDigits = (minutes: number) => String(minutes).padStart(2, "0");

/** Whole minutes, from an hour on with the hours: short as 1:05, else in words. */
export function getDurationFormatted(milliseconds: number, isShort: boolean, t: Texts) {
  const all = Math.round(milliseconds / 60_000);
  if (Number.isNaN(all)) return "";
  const [hours, minutes] = [Math.floor(all / 60), all % 60];
  if (!hours) return `${minutes} ${t.text("min")}`;
  return isShort
    ? `${hours}:${twoDigits(minutes)}`
    : `${hours} ${t.text("g")} ${twoDigits(minutes)} ${t.text("min")}`;
}

/** About how long something takes: in hours, minutes or seconds, whichever says it shortest. */
export function roughDuration(seconds: number, t: Texts) {
  const whole = Math.round(seconds);
  if (Number.isNaN(whole)) return "";
  const [count, unit] =
    whole >= 3600
      ? [Math.round(whole / 3600), t.text("hrs")]
      : whole >= 60
        ? [Math.round(whole / 60), t.text("min")]
        : [whole, t.text("sec")];
  return `~ ${count || ""} ${unit}`.replace("  ", " ");
}

/** The word for so many stops. */
export function stopsWord(count: number, t: Texts) {
  const last = count % 10;
  if (last === 0 || last >= 5 || (count > 10 && count < 20)) return t.text("stops");
  return t.text(last === 1 ? "stop" : "stops1");
}
