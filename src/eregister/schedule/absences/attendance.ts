import { capitalize } from "@/services/text";
import type { Absence } from "../../pupil";
import type { Absent } from "./justifications";

const LATE = "Spóźnienie";
const RELEASED = "Zwolnienie";
const ABSENT = "Nieobecność";
const SENT = "Wysłane";

/** The state of an absence. The register gives it only by the names of its types. */
export function stateOf({ type, justifyStatus }: Absence) {
  if (type === RELEASED) return "released";
  if (type === LATE) return "late";
  if (type.toLowerCase().includes(" uspr")) return "excused";
  return justifyStatus === SENT ? "waiting" : "unexcused";
}

/** The background of an absence, by day and by night. */
export const colourOf = (absence: Absence) =>
  ({
    released: "#575757",
    late: "#5c483b",
    excused: "#415C46",
    waiting: "#743071",
    unexcused: "#613347",
  })[stateOf(absence)];

/** Only the plain type can be excused. With a longer name, the school has already decided. */
export const isExcusable = ({ type }: Absence) => capitalize(type) === ABSENT;

export const typeKey = ({ type }: Absence) => {
  if ([ABSENT, `${ABSENT} nieusprawiedliwiona`].includes(capitalize(type))) return "absence_unjudged";
  return capitalize(type) === `${ABSENT} uspr.` ? "absence_judged" : undefined;
};

/** Late arrivals have many names at school. Here they all get the same one. */
export const asShown = (absences: readonly Absence[]): Absence[] =>
  absences.map((absence) => ({
    ...absence,
    subject: capitalize(absence.subject),
    type: absence.isLate ? LATE : absence.type,
  }));

/** Marks these lessons as excused by a parent. The school has yet to decide. */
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

/** The days with absences, newest first, with their lessons in order. */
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
