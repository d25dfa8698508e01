import { capitalize } from "@/services/text";
import type { Absence } from "../../pupil";
import type { Absent } from "./justifications";

const LATE = "Spóźnienie";
const RELEASED = "Zwolnienie";
const ABSENT = "Nieobecność";
const SENT = "Wysłane";

/** How an absence stands. The register tells it by the names of its types only. */
export function stateOf({ type, justifyStatus }: Absence) {
  if (type === RELEASED) return "released";
  if (type === LATE) return "late";
  if (type.toLowerCase().includes(" uspr")) return "excused";
  return justifyStatus === SENT ? "waiting" : "unexcused";
}

/** The ground on which an absence stands, by day and by night. */
export const colourOf = (absence: Absence) =>
  ({
    released: "#575757",
    late: "#5c483b",
    excused: "#415C46",
    waiting: "#743071",
    unexcused: "#613347",
  })[stateOf(absence)];

/** What bears a longer name has been looked at already. */
export const isExcusable = ({ type }: Absence) => capitalize(type) === ABSENT;

export const typeKey = ({ type }: Absence) => {
  if ([ABSENT, `${ABSENT} nieusprawiedliwiona`].includes(capitalize(type))) return "absence_unjudged";
  return capitalize(type) === `${ABSENT} uspr.` ? "absence_judged" : undefined;
};

/** Whoever came late did so under any name that the school has for it. */
export const asShown = (absences: readonly Absence[]): Absence[] =>
  absences.map((absence) => ({
    ...absence,
    subject: capitalize(absence.subject),
    type: absence.isLate ? LATE : absence.type,
  }));

/** The absences once a parent has excused these lessons of a day, and the school has yet to look at it. */
export const withExcuse = (
  absences: Absence[],
  { date, lessons }: Absent,
  justifyComment: string,
): Absence[] =>
  absences.map((absence) =>
    absence.date === date && lessons.includes(absence.lessonNo)
      ? { ...absence, justifyComment, justifyStatus: SENT }
      : absence,
  );

export interface AbsentDay {
  day: string;
  absences: Absence[];
}

/** The days with absences, the newest first, each in the order of its lessons. */
export const daysWith = (absences: readonly Absence[]): AbsentDay[] =>
  [...new Set(absences.map(({ date }) => date))]
    .sort()
    .reverse()
    .map((day) => ({
      day,
      absences: absences
        .filter(({ date }) => date === day)
        .sort((one, other) => (one.lessonNo ?? 0) - (other.lessonNo ?? 0)),
    }));
