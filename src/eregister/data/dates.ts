import { compareTexts } from "@/services/values";
import type { Hours } from "./records";

/** "2026-03-05" as "05.03.2026", and "-" without a date. */
export const shownDate = (date: string | undefined) =>
  date ? date.slice(0, 10).split("-").reverse().join(".") : "-";

/** Newest first. Rows of the same day keep their order. */
export const newestFirst = <Row>(rows: readonly Row[], dateOf: (row: Row) => string | undefined): Row[] =>
  [...rows].sort((one, other) => compareTexts(dateOf(other), dateOf(one)));

/** "08:00-08:45", as far as the hours are known. */
export const timeOf = ({ From, To }: Hours = {}) => [From, To].filter(Boolean).join("-");
