import { answers } from "@/services/answers";
import { sleep } from "@/services/http";
import type { Id } from "@/services/values";
import { type LibrusClient, PATIENCE } from "../client/client";
import type { Hours, Lesson, Named, Person, Reference, SchoolClass, Unit, VirtualClass } from "./records";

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

/** An account that has been opened. */
export interface Pupil {
  /** Speaks for this account and no other one. */
  client: LibrusClient;
  profile: Profile;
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
  homeworkCategories: ["/HomeWorks/Categories", "Categories"],
  homeworkAssignmentsCategories: ["/HomeWorkAssignments/Categories", "Categories"],
  warnsCategories: ["/Notes/Categories", "Categories"],
  classFreeDaysTypes: ["/ClassFreeDays/Types", "Types"],
  calendars: ["/Calendars", "Calendars"],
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
  homeworkCategories: (Named & { Color?: Reference })[];
  homeworkAssignmentsCategories: Named[];
  warnsCategories: { Id: Id; CategoryName?: string }[];
  classFreeDaysTypes: Named[];
  calendars: Reference[];
}

export type SchoolList = keyof Dictionaries;

export interface GradeCategory extends Named {
  Weight?: number;
  CountToTheAverage?: boolean;
  /** The most points that there are. */
  ValueTo?: number;
}

/**
 * The account, and those lists of its school that somebody has asked for. A list is false when the school doesn't have it,
 * and undefined when no answer came.
 */
export type School<Named extends SchoolList = SchoolList> = {
  [Name in Named]: Dictionaries[Name] | false | undefined;
} & { profile: Profile };

/** The account behind the client; false when the register refuses to say. */
export async function tryGetMe(client: LibrusClient): Promise<Profile | false> {
  const { Me } = await client.get<{ Me: { Account?: Profile; User?: Person } }>("/Me");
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

/** Until then it isn't asked for again, unless somebody pulls the page down. */
export const GOOD_FOR = 5 * 60_000;

/** Begins the key of every answer that belongs to this account. */
export const registerKey = ({ accountId }: LibrusClient, ...what: readonly unknown[]) => [
  "register",
  String(accountId),
  ...what,
];

/** A list of the school is an answer of its own: whoever names its entries shares it. */
export const schoolList = <Name extends SchoolList>(client: LibrusClient, name: Name) => ({
  queryKey: registerKey(client, "school", name),
  staleTime: GOOD_FOR,
  queryFn: async () => {
    const [path, field] = dictionaries[name];
    const reply = await client.get<Record<string, unknown>>(path);
    return (reply[field] || single(reply, field)) as Dictionaries[Name] | false;
  },
});

/** Nobody waits longer for a teacher's name or the like. */
const MOMENT = 4000;

/**
 * Those lists of the school that another list needs, and those that it only names. What doesn't come in time is as it was
 * before: rows would lose their subjects and teachers without it. `onLate` is told once more has come than was known then.
 */
export async function getSchool<Named extends SchoolList>(
  { client, profile }: Pupil,
  needs: readonly Named[],
  names: readonly Named[],
  onLate: () => void,
): Promise<School<Named>> {
  const late: Promise<unknown>[] = [];
  const lists = [...needs, ...names].map(async (name) => {
    const list = schoolList(client, name);
    const asked = answers.fetchQuery(list).catch(() => undefined);
    await Promise.race([asked, sleep(needs.includes(name) ? PATIENCE : MOMENT)]);
    const known = answers.getQueryData(list.queryKey);
    if (known === undefined) late.push(asked);
    return [name, known];
  });
  const school = { ...Object.fromEntries(await Promise.all(lists)), profile };
  Promise.all(late).then((found) => found.some(Boolean) && onLate());
  return school;
}

/** A pupil's own class may come alone, as `Class` in place of `Classes`. */
function single(reply: Record<string, unknown>, field: string): unknown[] | false {
  if (!field.endsWith("Classes")) return false;
  const one = reply[field.slice(0, -2)];
  return one ? [one] : [];
}

export async function tryGetUnreadMessages(client: LibrusClient): Promise<number> {
  const { UnreadMessages } = await client.get<{ UnreadMessages: number }>("/Messages/Unread");
  return UnreadMessages || 0;
}

/** When the lesson of this number begins and ends. */
export const hoursOf = ({ units }: Pick<School, "units">, lesson: number | undefined): Hours | undefined =>
  lesson === undefined ? undefined : (units || [])[0]?.LessonsRange?.[lesson];
