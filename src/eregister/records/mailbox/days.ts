import type { MessageFilter } from "./messages";

/** The first or last day of the filter. */
export type End = "dateFrom" | "dateTo";

/** "05.03.2026" as "2026-03-05". */
export const isoOf = (date: string | undefined) => date?.split(".").reverse().join("-");

/** Sets or clears one day of the filter. If the end would come before the beginning, the other day changes too. */
export function withDay(filter: MessageFilter, end: End, picked: string | undefined): MessageFilter {
  const day = picked?.split("-").reverse().join(".");
  const changed = { ...filter, [end]: day };
  const [from, to] = [isoOf(changed.dateFrom), isoOf(changed.dateTo)];
  return from && to && to < from ? { ...changed, dateFrom: day, dateTo: day } : changed;
}
