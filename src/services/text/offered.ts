import { DateTime } from "luxon";
import { getDays } from "@/common";
import { errorsIn, type ServerMessage } from "./messages";
import { safeTrim, truncate } from "./words";

// Offered through `Common.tools`, but not used by the app itself.

export const safeSplit = (text: unknown, separator: string, limit?: number): string[] =>
  text && typeof text === "string" ? text.split(separator, limit) : [];

export const wrapToLength = (text: string | null | undefined, most: number): string | false =>
  text ? truncate(text.trim(), most) : false;

export const microtimeToDate = (milliseconds: number) =>
  DateTime.fromMillis(milliseconds).toFormat("dd.MM.yyyy");

/** Indexed by the ISO number of the weekday; Sunday is at 0 and 7. */
export const getDaysOfWeekSun = () => ["niedziela", ...getDays()];

/** All errors as one text of sentences; false if there are none. */
export function collectMessageErrors({ type, content }: ServerMessage): string | false {
  const sentences = errorsIn(content).map(({ text }) => sentence(text));
  return type === "error" && (sentences.join("") || false);
}

function sentence(text: string) {
  const trimmed = safeTrim(text);
  return `${trimmed}${!trimmed || trimmed.endsWith(".") ? "" : "."} `;
}
