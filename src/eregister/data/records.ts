import { byKey, filled, flag, id, number, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";

/** A reference to another record. */
export const reference = record({ Id: id }, { Url: text });
export interface Reference extends Read<typeof reference> {}

export const person = record({ Id: id }, { FirstName: text, LastName: text });
export interface Person extends Read<typeof person> {}

export const named = record({ Id: id, Name: text });
export interface Named extends Read<typeof named> {}

export const schoolClass = record({ Id: id }, { Number: text, Symbol: text });
export interface SchoolClass extends Read<typeof schoolClass> {}

/** A file or a page that a teacher has added. */
export const attachment = record({ Url: filled }, { Name: text });
export interface Attachment extends Read<typeof attachment> {}

/** Lessons of a part of a class, or of several classes. */
export const virtualClass = record(
  { Id: id },
  { Name: text, Number: text, Symbol: text, Subject: reference },
);

export const lesson = record({ Id: id }, { Subject: reference, Teacher: reference, Class: reference });

/** The beginning and end of a lesson, such as "08:55". */
const hours = record({}, { From: text, To: text });
export interface Hours extends Read<typeof hours> {}

/** A school, or a part of one. */
export const unit = record(
  {},
  {
    Name: text,
    /** By the number of the lesson. */
    LessonsRange: byKey(hours),
    GradesSettings: record({}, { DescriptiveGradesEnabled: flag }),
  },
);

export const gradeCategory = record(
  { Id: id },
  {
    Name: text,
    Weight: number,
    CountToTheAverage: flag,
    /** The highest possible number of points. */
    ValueTo: number,
  },
);
export interface GradeCategory extends Read<typeof gradeCategory> {}

/** The grade for behaviour that these points stand for. */
export const behaviourRange = record({ ValueFrom: number, ValueTo: number }, { Short: text });

/** A lesson of the week. */
export const timetableEntry = record(
  {
    DateFrom: filled,
    /** 1 is Monday. */
    DayOfTheWeek: number,
    LessonNo: number,
  },
  {
    /** The day after the last one. */
    DateTo: text,
    Lesson: reference,
    VirtualClass: reference,
    Classroom: record({ Id: id }, { Symbol: text }),
  },
);
export interface TimetableEntry extends Read<typeof timetableEntry> {}

/** The record with this id, or false. Ids come as numbers and as texts. */
export const getById = <Entry extends object>(
  entries: readonly Entry[] | undefined,
  id: Id | undefined,
  key = (entry: Entry): Id | undefined => (entry as { Id?: Id }).Id,
): Entry | false => {
  const wanted = String(id);
  return entries?.find((entry) => String(key(entry)) === wanted) ?? false;
};

/** The record that a reference names: empty without a reference, false if the school's list lacks it. */
export const resolve = <Entry extends { Id: Id }>(
  entries: readonly Entry[] | undefined,
  reference: Reference | undefined,
): Partial<Entry> | false => (reference ? getById(entries, reference.Id) : {});

/** "3B" */
export const classTitle = ({ Number: number = "", Symbol: symbol = "" }: Partial<SchoolClass>) =>
  `${number}${symbol.toUpperCase()}`;

export function fullName(person: Partial<Person> | false | undefined): string {
  const { FirstName, LastName } = person || {};
  return [FirstName, LastName].filter(Boolean).join(" ");
}

/** Shows in place of a missing name. */
export const NAMELESS = "-";

/** The name of a record, if it was found. */
export const nameOf = (found: { Name: string } | false | undefined) =>
  found ? found.Name || NAMELESS : undefined;

export const isText = (value: unknown): value is string => typeof value === "string";
