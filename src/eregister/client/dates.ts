/** "2026-03-05" as "05.03.2026", and "-" for what has no date. */
export const shownDate = (date: string | false | null | undefined) =>
  date ? date.slice(0, 10).split("-").reverse().join(".") : "-";

/** The newest first; those of the same day keep their order. */
export const newestFirst = <Row>(rows: readonly Row[], dateOf: (row: Row) => string | undefined): Row[] =>
  [...rows].sort((one, other) => (dateOf(other) ?? "").localeCompare(dateOf(one) ?? ""));
