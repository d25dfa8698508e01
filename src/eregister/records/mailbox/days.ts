import type { MessageFilter } from "./messages";

/** One of the two days between which messages are looked for. */
export type End = "dateFrom" | "dateTo";

/** "05.03.2026" as "2026-03-05". */
export const isoOf = (date: string | undefined) => date?.split(".").reverse().join("-");

/** The filter with one of its days picked anew, or taken away. The other one follows if the end would lie before the beginning. */
export function withDay(filter: MessageFilter, end: End, picked: string | undefined): MessageFilter {
  const day = picked?.split("-").reverse().join(".");
  const changed = { ...filter, [end]: day };
  const [from, to] = [isoOf(changed.dateFrom), isoOf(changed.dateTo)];
  return from && to && to < from ? { ...changed, dateFrom: day, dateTo: day } : changed;
}
