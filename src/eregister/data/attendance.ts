import { filled, id, list, maybe, number, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import { type LibrusClient, NoAnswer } from "../client/client";
import { timeOf } from "./dates";
import { describeLesson, type InLesson } from "./lesson";
import { getById, isText, reference } from "./records";
import { hoursOf, type School } from "./school";

const attendance = record(
  {
    Id: id,
    /** It begins with "YYYY-MM-DD", as does `dateFrom` below. */
    Date: filled,
  },
  { LessonNo: number, Type: reference, Lesson: reference, Comment: text },
);
type Attendance = Read<typeof attendance>;

const justification = record(
  { dateFrom: filled },
  { lessons: list({ number }), messageFromParent: text, justificationStatus: text },
);

/** A lesson for which the pupil was absent or late. */
export interface Absence {
  id: Id;
  /** "YYYY-MM-DD" */
  date: string;
  /** The register's name for the type, such as "Nieobecność" or "Spóźnienie". */
  type: string;
  isLate: boolean;
  subject: string;
  /** "08:00-08:45", or empty. */
  time: string;
  lessonNo?: number;
  justifyComment: string | false;
  justifyStatus: string | false;
  comment?: string;
  teacher: string;
}

const LATE = 2;
/** The types that a parent can excuse, or has excused. */
const JUSTIFIABLE = [1, 3];
/** From this number on, the types are the school's own. */
const FIRST_OF_OTHERS = 100;

const statuses: Record<string, string> = { send: "Wysłane", accept: "Zaakceptowane", reject: "Odrzucone" };

/** The parent's latest excuse for this lesson, and the school's decision. */
function justificationOf(entry: Attendance, justifications: readonly Read<typeof justification>[]) {
  const ofLesson = justifications.filter(
    ({ dateFrom, lessons }) =>
      dateFrom.slice(0, 10) === entry.Date.slice(0, 10) &&
      lessons.some((missed) => missed.number === entry.LessonNo),
  );
  const known = ofLesson.map(({ justificationStatus = "" }) => statuses[justificationStatus]).filter(isText);
  return {
    justifyComment: ofLesson.at(-1)?.messageFromParent || (false as const),
    justifyStatus: known.at(-1) ?? (false as const),
  };
}

/**
 * All absences, including late arrivals. A refusal counts as no answer, since an empty list would say that the pupil
 * was always there.
 */
export async function tryGetAbsences(
  client: LibrusClient,
  school: School<InLesson | "units">,
): Promise<Absence[]> {
  const [{ Attendances }, { Types }, { data: justifications }] = await Promise.all([
    client.get("/Attendances", record({}, { Attendances: maybe(list(attendance)) })),
    client.get("/Attendances/Types", record({}, { Types: maybe(list({ Id: number, Name: text })) })),
    client.get("/Justifications", record({}, { data: list(justification) })),
  ]);
  if (!Attendances || !Types) throw new NoAnswer();
  return Attendances.flatMap((entry) => {
    const type = getById(Types, entry.Type?.Id);
    if (!entry.Lesson || !type || type.Id >= FIRST_OF_OTHERS) return [];
    const { subject, teacher } = describeLesson(school, entry.Lesson);
    const isJustifiable = JUSTIFIABLE.includes(type.Id);
    return {
      id: entry.Id,
      date: entry.Date.slice(0, 10),
      type: type.Name,
      isLate: type.Id === LATE,
      subject: subject ?? "-",
      time: timeOf(hoursOf(school, entry.LessonNo)),
      lessonNo: entry.LessonNo,
      ...justificationOf(entry, isJustifiable ? justifications : []),
      comment: entry.Comment,
      teacher,
    };
  });
}
