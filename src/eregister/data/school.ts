import { answers } from "@/services/answers";
import { sleep } from "@/services/http";
import type { Id } from "@/services/values";
import { type LibrusClient, TIMEOUT } from "../client/client";
import type { Hours, Lesson, Named, Person, Reference, SchoolClass, Unit, VirtualClass } from "./records";

/** The open account. Its names are the pupil's, also if it is a parent's account. */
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

/** An open account. */
export interface Pupil {
  /** Sends the requests of this account. */
  client: LibrusClient;
  profile: Profile;
}

export interface TimetableEntry {
  Id: Id;
  Lesson?: Reference;
  VirtualClass?: Reference;
  Classroom?: Reference & { Symbol?: string };
  DateFrom: string;
  /** The day after the last one. */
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
  /** The highest possible number of points. */
  ValueTo?: number;
}

/**
 * The account, and the lists of its school that were asked for. A list is false if the school doesn't have it, and
 * `undefined` without an answer.
 */
export type School<Named extends SchoolList = SchoolList> = {
  [Name in Named]: Dictionaries[Name] | false | undefined;
} & { profile: Profile };

/** The account behind the client; false if the register refuses. */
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

/** For so many milliseconds an answer isn't loaded again, unless the page is pulled down. */
export const GOOD_FOR = 5 * 60_000;

/** The beginning of the key of every answer that belongs to this account. */
export const registerKey = ({ accountId }: LibrusClient, ...what: readonly unknown[]) => [
  "register",
  String(accountId),
  ...what,
];

/** A list of the school. All lists that refer to it share its answer. */
export const schoolList = <Name extends SchoolList>(client: LibrusClient, name: Name) => ({
  queryKey: registerKey(client, "school", name),
  staleTime: GOOD_FOR,
  queryFn: async () => {
    const [path, field] = dictionaries[name];
    const reply = await client.get<Record<string, unknown>>(path);
    return (reply[field] || single(reply, field)) as Dictionaries[Name] | false;
  },
});

/** How long a list waits for names, such as those of teachers, in milliseconds. */
const NAMES_TIMEOUT = 4000;

/**
 * Loads the lists of the school that another list needs, and those that it only takes names from. If one doesn't
 * load in time, its last answer is used. `onLate` is called when a list arrives later than that.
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
    await Promise.race([asked, sleep(needs.includes(name) ? TIMEOUT : NAMES_TIMEOUT)]);
    const known = answers.getQueryData(list.queryKey);
    if (known === undefined) late.push(asked);
    return [name, known];
  });
  const school = { ...Object.fromEntries(await Promise.all(lists)), profile };
  Promise.all(late).then((found) => found.some(Boolean) && onLate());
  return school;
}

/** The pupil's own class may come alone, as `Class` instead of `Classes`. */
function single(reply: Record<string, unknown>, field: string): unknown[] | false {
  if (!field.endsWith("Classes")) return false;
  const one = reply[field.slice(0, -2)];
  return one ? [one] : [];
}

export async function tryGetUnreadMessages(client: LibrusClient): Promise<number> {
  const { UnreadMessages } = await client.get<{ UnreadMessages: number }>("/Messages/Unread");
  return UnreadMessages || 0;
}

/** The hours of the lesson with this number, if the school gives both of them. */
export function hoursOf({ units }: Pick<School, "units">, lesson: number | undefined): Hours | undefined {
  const hours = lesson === undefined ? undefined : (units || [])[0]?.LessonsRange?.[lesson];
  return hours?.From && hours.To ? hours : undefined;
}
