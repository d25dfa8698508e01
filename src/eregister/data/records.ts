import type { Id } from "@/services/values";

/** How the register's records name each other. */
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

/** When a lesson begins and ends, as "08:55". */
export interface Hours {
  From?: string;
  To?: string;
}

export interface Unit extends Named {
  /** By the lesson's number. */
  LessonsRange?: Hours[];
  GradesSettings?: { DescriptiveGradesEnabled?: boolean; PointGradesEnabled?: boolean };
}

/** The record with this id; false when there is none. Ids come as numbers and as texts. */
export const getById = <Entry extends object>(
  entries: readonly Entry[] | false | undefined,
  id: Id | undefined,
  key = (entry: Entry): Id | undefined => (entry as { Id?: Id }).Id,
): Entry | false => {
  const wanted = String(id);
  return (entries || []).find((entry) => String(key(entry)) === wanted) ?? false;
};

/** The record that a reference names: an empty one when it names none, false when the school doesn't know it. */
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

/** The name of what was looked up, if it was found and has one. */
export const nameOf = (found: { Name?: string } | false | undefined) => (found ? found.Name : undefined);

export const isText = (value: unknown): value is string => typeof value === "string";
