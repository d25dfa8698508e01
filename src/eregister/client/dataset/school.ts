import type { LibrusClient } from "../client";
import type { SchoolClass, Unit, VirtualClass } from "./records";
import {
  classTitle,
  type Hours,
  type Id,
  type Lesson,
  type Named,
  type Person,
  type Reference,
} from "./records";

/** The account on show. Its names are the pupil's, also when it belongs to a parent. */
export interface Profile {
  Id: Id;
  UserId?: Id;
  GroupId?: number;
  FirstName?: string;
  LastName?: string;
  ParentFirstName?: string;
  ParentLastName?: string;
  ClassName?: string;
  school?: string;
  /** A PNG in Base64. */
  photo?: string;
}

export interface TimetableEntry {
  Id: Id;
  Lesson?: Reference;
  VirtualClass?: Reference;
  Classroom?: Reference & { Symbol?: string };
  DateFrom: string;
  /** The day after the last. */
  DateTo: string;
  /** 1 is Monday. */
  DayOfTheWeek: number | string;
  LessonNo: number;
}

interface BehaviourRange {
  Id: Id;
  ValueFrom: number;
  ValueTo: number;
  Short?: string;
}

/** The path and the field of each list that other lists refer to. */
const dictionaries = {
  lessons: ["/Lessons", "Lessons"],
  virtualClasses: ["/VirtualClasses", "VirtualClasses"],
  classes: ["/Classes", "Classes"],
  subjects: ["/Subjects", "Subjects"],
  colors: ["/Colors", "Colors"],
  gradesCategories: ["/Grades/Categories", "Categories"],
  descriptiveGradesSkills: ["/DescriptiveGrades/Skills", "Skills"],
  descriptiveTextGradesSkills: ["/DescriptiveTextGrades/Skills", "Skills"],
  pointGradesCategories: ["/PointGrades/Categories", "Categories"],
  textGradesCategories: ["/TextGrades/Categories", "Categories"],
  users: ["/Users", "Users"],
  units: ["/Units", "Units"],
  timetable: ["/TimetableEntries", "TimetableEntries"],
  behaviourGradesCategories: ["/BehaviourGrades/Points/Categories", "Categories"],
  behaviourGradesTypes: ["/BehaviourGrades/Types", "Types"],
  classrooms: ["/Classrooms", "Classrooms"],
  homeworkCategories: ["/HomeWorks/Categories", "Categories"],
  homeworkAssignmentsCategories: ["/HomeWorkAssignments/Categories", "Categories"],
  warnsCategories: ["/Notes/Categories", "Categories"],
  classFreeDaysTypes: ["/ClassFreeDays/Types", "Types"],
} as const;

interface Dictionaries {
  lessons: Lesson[];
  virtualClasses: VirtualClass[];
  classes: SchoolClass[];
  subjects: Named[];
  colors: (Named & { RGB?: string })[];
  gradesCategories: GradeCategory[];
  descriptiveGradesSkills: Named[];
  descriptiveTextGradesSkills: Named[];
  pointGradesCategories: GradeCategory[];
  textGradesCategories: GradeCategory[];
  users: Person[];
  units: Unit[];
  timetable: TimetableEntry[];
  behaviourGradesCategories: BehaviourRange[];
  behaviourGradesTypes: Named[];
  classrooms: Named[];
  homeworkCategories: (Named & { Color?: Reference })[];
  homeworkAssignmentsCategories: Named[];
  warnsCategories: { Id: Id; CategoryName?: string }[];
  classFreeDaysTypes: Named[];
}

export interface GradeCategory extends Named {
  Weight?: number;
  CountToTheAverage?: boolean;
  /** The most points that there are. */
  ValueTo?: number;
}

/**
 * The account and what its school consists of. A list is false when the school doesn't have it, and absent when no answer
 * came.
 */
export type School = { [Name in keyof Dictionaries]?: Dictionaries[Name] | false } & {
  profile: Profile;
  /** How many messages nobody has read. */
  unreadMessages?: number | false;
};

/** The account behind the client; false when the register refuses to say. */
export async function tryGetMe(
  client: LibrusClient,
  options?: { fresh?: boolean },
): Promise<Profile | false> {
  const { Me } = await client.get<{ Me: { Account?: Profile; User?: Person } }>("/Me", options);
  if (!Me?.Account) return false;
  const { Account, User } = Me;
  if (!User) return Account;
  const { FirstName, LastName } = User;
  return {
    ...Account,
    ParentFirstName: Account.FirstName,
    ParentLastName: Account.LastName,
    FirstName,
    LastName,
  };
}

/** What doesn't come is taken from what is known already: rows would lose their subjects and teachers without it. */
export async function getSchool(client: LibrusClient, profile: Profile, known?: School): Promise<School> {
  const [unreadMessages, ...lists] = await Promise.all([
    orAbsent(tryGetUnreadMessages(client)),
    ...Object.entries(dictionaries).map(async ([name, [path, field]]) => {
      const reply = await orAbsent(client.get<Record<string, unknown>>(path));
      return [name, reply ? reply[field] || single(reply, field) : known?.[name as keyof School]];
    }),
  ]);
  const school: School = {
    ...Object.fromEntries(lists),
    profile,
    unreadMessages: unreadMessages ?? known?.unreadMessages,
  };
  const [ownClass] = school.classes || [];
  const [unit] = school.units || [];
  return {
    ...school,
    profile: { ...profile, ClassName: ownClass ? classTitle(ownClass) : "", school: unit?.Name ?? "" },
  };
}

/** A pupil's own class may come alone, as `Class` in place of `Classes`. */
function single(reply: Record<string, unknown>, field: string): unknown[] | false {
  if (!field.endsWith("Classes")) return false;
  const one = reply[field.slice(0, -2)];
  return one ? [one] : [];
}

export async function tryGetUnreadMessages(client: LibrusClient): Promise<number | false> {
  const { UnreadMessages } = await client.get<{ UnreadMessages: number }>("/Messages/Unread", {
    fresh: true,
  });
  return UnreadMessages || false;
}

/** Nothing when no answer came, or one that can't be read. */
export const orAbsent = <Value>(value: Promise<Value>): Promise<Value | undefined> =>
  value.catch(() => undefined);

/** When the lesson of this number begins and ends. */
export const hoursOf = ({ units }: School, lesson: number | undefined): Hours | undefined =>
  lesson === undefined ? undefined : (units || [])[0]?.LessonsRange?.[lesson];
