import type { Id } from "@/services/values";

/** A reference to another record. */
export interface Reference {
  Id?: Id;
  Url?: string;
}

export interface Person {
  Id: Id;
  FirstName?: string;
  LastName?: string;
}

export interface Named {
  Id: Id;
  Name?: string;
}

export interface SchoolClass {
  Id: Id;
  Number?: string | number;
  Symbol?: string;
}

export interface VirtualClass extends SchoolClass, Named {
  Subject?: Reference;
}

export interface Lesson {
  Id: Id;
  Subject?: Reference;
  Teacher?: Reference;
  Class?: Reference;
}

/** The beginning and end of a lesson, such as "08:55". */
export interface Hours {
  From?: string;
  To?: string;
}

export interface Unit extends Named {
  /** By the number of the lesson. */
  LessonsRange?: Hours[];
  GradesSettings?: { DescriptiveGradesEnabled?: boolean; PointGradesEnabled?: boolean };
}

/** The record with this id, or false. Ids come as numbers and as texts. */
export const getById = <Entry extends object>(
  entries: readonly Entry[] | false | undefined,
  id: Id | undefined,
  key = (entry: Entry): Id | undefined => (entry as { Id?: Id }).Id,
): Entry | false => {
  const wanted = String(id);
  return (entries || []).find((entry) => String(key(entry)) === wanted) ?? false;
};

/** The record that a reference names: empty without a reference, false if the school's list lacks it. */
export const resolve = <Entry extends { Id: Id }>(
  entries: readonly Entry[] | false | undefined,
  reference: Reference | false | undefined,
): Partial<Entry> | false => (reference && reference.Id !== undefined ? getById(entries, reference.Id) : {});

/** "3B" */
export const classTitle = ({ Number: number, Symbol: symbol }: Partial<SchoolClass>) =>
  `${number ?? ""}${(symbol ?? "").toUpperCase()}`;

export function fullName(person: Partial<Person> | false | undefined): string {
  const { FirstName, LastName } = person || {};
  return [FirstName, LastName].filter(Boolean).join(" ");
}

/** The name of a record from `resolve`, if it was found and has one. */
export const nameOf = (found: { Name?: string } | false | undefined) => (found ? found.Name : undefined);

export const isText = (value: unknown): value is string => typeof value === "string";
