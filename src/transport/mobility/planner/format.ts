import { DateTime } from "luxon";
import type { Translator } from "@/i18n";
import { addZero } from "@/services/text";

type Texts = Translator<"transport">;

/** An empty text if the city doesn't tell the time. */
export const clockTime = (milliseconds: number) =>
  milliseconds ? DateTime.fromMillis(milliseconds).toFormat("HH:mm") : "";

/** In whole minutes, from an hour on with hours: 1:05 if short, else in words. */
export function getDurationFormatted(milliseconds: number, isShort: boolean, t: Texts) {
  const all = Math.round(milliseconds / 60_000);
  if (Number.isNaN(all)) return "";
  const [hours, minutes] = [Math.floor(all / 60), all % 60];
  if (!hours) return `${minutes} ${t.text("min")}`;
  return isShort
    ? `${hours}:${addZero(minutes)}`
    : `${hours} ${t.text("g")} ${addZero(minutes)} ${t.text("min")}`;
}

/** Roughly how long something takes, in one unit: hours, minutes or seconds. */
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

export function stopsWord(count: number, t: Texts) {
  const last = count % 10;
  if (last === 0 || last >= 5 || (count > 10 && count < 20)) return t.text("stops");
  return t.text(last === 1 ? "stop" : "stops1");
}
