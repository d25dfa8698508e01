import { answers } from "@/services/answers";
import { sleep } from "@/services/http";
import { from, id, list, number, type Read, type Reader, record, text } from "@/services/replies";
import { type LibrusClient, TIMEOUT } from "../client/client";
import {
  behaviourRange,
  gradeCategory,
  type Hours,
  lesson,
  named,
  person,
  reference,
  schoolClass,
  timetableEntry,
  unit,
  virtualClass,
} from "./records";

const names = record({}, { FirstName: text, LastName: text });
const account = record({ Id: id }, { UserId: id, GroupId: number, FirstName: text, LastName: text });

/** The open account. Its names are the pupil's, also if it is a parent's account. */
export interface Profile extends Read<typeof account> {
  ParentFirstName?: string;
  ParentLastName?: string;
  /** A PNG in Base64. */
  photo?: string;
}

/** An open account. */
export interface Pupil {
  /** Sends the requests of this account. */
  client: LibrusClient;
  profile: Profile;
}

/** The path, the field and the records of each list that other lists refer to. */
const dictionaries = {
  lessons: ["/Lessons", "Lessons", lesson],
  virtualClasses: ["/VirtualClasses", "VirtualClasses", virtualClass],
  classes: ["/Classes", "Classes", schoolClass],
  subjects: ["/Subjects", "Subjects", named],
  gradesCategories: ["/Grades/Categories", "Categories", gradeCategory],
  descriptiveGradesSkills: ["/DescriptiveGrades/Skills", "Skills", named],
  descriptiveTextGradesSkills: ["/DescriptiveTextGrades/Skills", "Skills", named],
  pointGradesCategories: ["/PointGrades/Categories", "Categories", gradeCategory],
  textGradesCategories: ["/TextGrades/Categories", "Categories", gradeCategory],
  users: ["/Users", "Users", person],
  units: ["/Units", "Units", unit],
  timetable: ["/TimetableEntries", "TimetableEntries", timetableEntry],
  behaviourGradesCategories: ["/BehaviourGrades/Points/Categories", "Categories", behaviourRange],
  behaviourGradesTypes: ["/BehaviourGrades/Types", "Types", named],
  homeworkCategories: ["/HomeWorks/Categories", "Categories", named],
  homeworkAssignmentsCategories: ["/HomeWorkAssignments/Categories", "Categories", named],
  warnsCategories: ["/Notes/Categories", "Categories", record({ Id: id }, { CategoryName: text })],
  calendars: ["/Calendars", "Calendars", reference],
} as const;

export type SchoolList = keyof typeof dictionaries;

type Entry<Name extends SchoolList> = Read<(typeof dictionaries)[Name][2]>;

/** The account, and the lists of its school that were asked for. A list is `undefined` without an answer. */
export type School<Named extends SchoolList = SchoolList> = {
  [Name in Named]: Entry<Name>[] | undefined;
} & { profile: Profile };

/** The account behind the client; false if the register refuses. */
export async function tryGetMe(client: LibrusClient): Promise<Profile | false> {
  const { Me } = await client.get("/Me", record({}, { Me: record({ Account: account }, { User: names }) }));
  if (!Me) return false;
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
  queryFn: () => {
    const [path, field, entry] = dictionaries[name];
    const entries = list(entry as Reader<Entry<Name>>);
    // The pupil's own class may come alone, as `Class` instead of `Classes`.
    const one = field.replace(/Classes$/, "Class");
    const read = from(record({}), (reply: { [field: string]: unknown }, faults) =>
      entries(reply[field] || reply[one], faults),
    );
    return client.get(path, read);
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
  const late: Promise<unknown[] | undefined>[] = [];
  const lists = [...needs, ...names].map(async (name) => {
    const list = schoolList(client, name);
    const asked = answers.fetchQuery(list).catch(() => undefined);
    await Promise.race([asked, sleep(needs.includes(name) ? TIMEOUT : NAMES_TIMEOUT)]);
    const known = answers.getQueryData(list.queryKey);
    if (known === undefined) late.push(asked);
    return [name, known];
  });
  const school = { ...Object.fromEntries(await Promise.all(lists)), profile };
  Promise.all(late).then((found) => found.some((entries) => entries?.length) && onLate());
  return school;
}

export async function tryGetUnreadMessages(client: LibrusClient): Promise<number> {
  const { UnreadMessages = 0 } = await client.get("/Messages/Unread", record({}, { UnreadMessages: number }));
  return UnreadMessages;
}

/** The hours of the lesson with this number, if the school has one. */
export const hoursOf = ({ units }: Pick<School, "units">, lesson: number | undefined): Hours | undefined =>
  lesson === undefined ? undefined : units?.[0]?.LessonsRange[lesson];
