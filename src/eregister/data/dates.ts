import type { Hours } from "./records";

/** "2026-03-05" as "05.03.2026", and "-" without a date. */
export const shownDate = (date: string | false | null | undefined) =>
  date ? date.slice(0, 10).split("-").reverse().join(".") : "-";

/** For dates and times as texts. `localeCompare` is slow on Android. */
export const compareTimes = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** Newest first. Rows of the same day keep their order. */
export const newestFirst = <Row>(rows: readonly Row[], dateOf: (row: Row) => string | undefined): Row[] =>
  [...rows].sort((one, other) => compareTimes(dateOf(other) ?? "", dateOf(one) ?? ""));

/** "08:00-08:45", or empty for a lesson without hours. */
export const timeOf = ({ From, To }: Hours = {}) => (From ? `${From}-${To}` : "");
