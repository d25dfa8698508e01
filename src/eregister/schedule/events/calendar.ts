import { filled, flag, from, id, list, number, type Read, record, text } from "@/services/replies";
import { isSameId } from "@/services/values";
import {
  getById,
  hoursOf,
  type LibrusClient,
  type Named,
  type Person,
  reference,
  type School,
  type SchoolClass,
} from "../../pupil";

/** An event of any kind. Each kind has some of the fields. */
const sentEvent = record(
  { Id: id },
  {
    Name: text,
    /** "YYYY-MM-DD", as are all days. */
    Date: text,
    DateFrom: text,
    DateTo: text,
    /** "08:00:00" */
    Time: text,
    TimeFrom: text,
    TimeTo: text,
    LessonNo: number,
    LessonNoFrom: number,
    LessonNoTo: number,
    Topic: text,
    Content: text,
    AddDate: text,
    Room: text,
    Classroom: record({}, { Name: text }),
    onlineLessonUrl: record({ url: filled }, { text }),
    IsCancelled: flag,
    IsShifted: flag,
    Category: reference,
    Class: reference,
    CreatedBy: reference,
    Subject: reference,
    Teacher: reference,
    /** The lesson that a substitution replaces. */
    OrgDate: text,
    OrgLessonNo: number,
    OrgSubject: reference,
    OrgTeacher: reference,
  },
);
type Sent = Read<typeof sentEvent>;

/** An event with the records that it refers to, as far as the school's lists have them. */
export interface Event extends Omit<Sent, "Category" | "Class" | "CreatedBy" | "Subject" | "Teacher"> {
  Category?: Named;
  Class?: SchoolClass;
  CreatedBy?: Person;
  Subject?: Named;
  Teacher?: Person;
}

/** Events whose references are missing here are left out, since they would say nothing. */
const needed = ["users", "classes", "homeworkCategories", "units"] as const;
/** The lists of the school that events refer to. */
export const inEvents = [...needed, "subjects"] as const;
type ForEvents = School<(typeof inEvents)[number]>;

/** Fields that a substitution lacks are taken from the original lesson. */
const expand = ({ users, classes, homeworkCategories, subjects }: ForEvents, sent: Sent): Event => ({
  ...sent,
  Date: sent.Date || sent.OrgDate,
  LessonNo: sent.LessonNo ?? sent.OrgLessonNo,
  Category: getById(homeworkCategories, sent.Category?.Id) || undefined,
  Class: getById(classes, sent.Class?.Id) || undefined,
  CreatedBy: getById(users, sent.CreatedBy?.Id) || undefined,
  Subject: getById(subjects, sent.Subject?.Id) || getById(subjects, sent.OrgSubject?.Id) || undefined,
  Teacher: getById(users, sent.Teacher?.Id) || getById(users, sent.OrgTeacher?.Id) || undefined,
});

/** For each kind of event, whether it has what its card needs. */
const kinds = {
  ClassFreeDays: ({ Class }) => Boolean(Class),
  HomeWorks: ({ Date: date, Category }) => Boolean(date && Category),
  ParentTeacherConferences: ({ Date: date }) => Boolean(date),
  SchoolFreeDays: ({ DateFrom }) => Boolean(DateFrom),
  Substitutions: ({ Date: date, LessonNo }, _, school) =>
    Boolean(date && (!LessonNo || hoursOf(school, LessonNo))),
  /** An absent teacher is shown even if the school's list lacks them. */
  TeacherFreeDays: ({ DateFrom }, { Teacher }) => Boolean(DateFrom && Teacher),
} satisfies Record<string, (event: Event, sent: Sent, school: ForEvents) => boolean>;

export type Kind = keyof typeof kinds;

const entries = list(record({ Url: filled }, { Id: id }));
const calendar = record(
  {},
  {
    ClassFreeDays: entries,
    HomeWorks: entries,
    ParentTeacherConferences: entries,
    SchoolFreeDays: entries,
    Substitutions: entries,
    TeacherFreeDays: entries,
  },
);

/** The events of a month, by kind. */
export interface Month extends Record<Kind, Event[]> {
  /** Some parts couldn't be loaded. */
  isPartial: boolean;
}

interface MonthAsked {
  year: number;
  /** 1 to 12. */
  month: number;
  /** The last answer. Events that can't be loaded now are taken from it. */
  before?: Month | null;
}

/** The school's calendar of one month; null if the school has none. */
export async function tryGetTerminarz(
  client: LibrusClient,
  school: ForEvents & School<"calendars">,
  { year, month, before }: MonthAsked,
): Promise<Month | null> {
  const id = school.calendars?.[0]?.Id;
  if (id === undefined) return null;
  const { Calendar } = await client.get(
    `/Calendars/${id}?year=${year}&month=${month}`,
    record({}, { Calendar: calendar }),
  );
  if (!Calendar) return null;
  let isPartial = needed.some((list) => school[list] === undefined);
  const ask = async (kind: Kind, { Id, Url }: Read<typeof entries>[number]): Promise<Event[]> => {
    // The event's field is named after its kind, without the "s".
    const read = from(record({}), (reply: { [field: string]: unknown }, faults) =>
      list(sentEvent)(reply[kind.slice(0, -1)], faults),
    );
    try {
      const [sent] = await client.get(Url, read);
      const event = sent && expand(school, sent);
      return event && kinds[kind](event, sent, school) ? [event] : [];
    } catch {
      const known = before?.[kind].filter((event) => isSameId(event.Id, Id)) ?? [];
      isPartial ||= known.length === 0;
      return known;
    }
  };
  const lists = (Object.keys(kinds) as Kind[]).map(async (kind) => {
    const events = await Promise.all(Calendar[kind].map((entry) => ask(kind, entry)));
    return [kind, events.flat()];
  });
  const found = Object.fromEntries(await Promise.all(lists));
  return { ...found, isPartial };
}
