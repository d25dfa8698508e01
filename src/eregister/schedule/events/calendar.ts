import { type Id, isSameId } from "@/services/values";
import {
  getById,
  hoursOf,
  isText,
  type LibrusClient,
  type Reference,
  resolve,
  type School,
} from "../../pupil";

// biome-ignore lint/suspicious/noExplicitAny: each kind has its own fields, and the page shows those that are there
export type Event = Record<string, any> & { Id: Id };

/** Events whose references are missing here are left out, since they would say nothing. */
const needed = ["users", "classes", "homeworkCategories", "units"] as const;
/** The lists of the school that events refer to. */
export const inEvents = [...needed, "classFreeDaysTypes", "colors", "subjects"] as const;
type ForEvents = School<(typeof inEvents)[number]>;

/** For each kind of event: its path, and how its references are replaced by their records. */
const kinds = {
  ClassFreeDays: {
    name: "ClassFreeDay",
    expand: ({ classes, classFreeDaysTypes }, event) => ({
      ...event,
      Class: resolve(classes, event.Class),
      Type: resolve(classFreeDaysTypes, event.Type),
    }),
    isWhole: ({ Class }) => Boolean(Class?.Symbol && Class.Number),
  },
  HomeWorks: {
    name: "HomeWork",
    expand: ({ homeworkCategories, colors, users, classes, subjects }, event) => {
      const category = getById(homeworkCategories, event.Category?.Id);
      return {
        ...event,
        Category: category && { ...category, Color: resolve(colors, category.Color) },
        CreatedBy: resolve(users, event.CreatedBy),
        Class: resolve(classes, event.Class),
        Subject: resolve(subjects, event.Subject),
      };
    },
    isWhole: ({ Date: date, TimeFrom, TimeTo, Category }) =>
      [date, TimeFrom, TimeTo].every(isText) && Boolean(Category),
  },
  ParentTeacherConferences: {
    name: "ParentTeacherConference",
    expand: ({ users, classes }, event) => ({
      ...event,
      Teacher: resolve(users, event.Teacher),
      Class: resolve(classes, event.Class),
    }),
    isWhole: ({ Date: date }) => isText(date),
  },
  SchoolFreeDays: {
    name: "SchoolFreeDay",
    expand: (_, event) => event,
    isWhole: ({ DateFrom }) => isText(DateFrom),
  },
  Substitutions: {
    name: "Substitution",
    /** Fields that a substitution lacks are taken from the original lesson. */
    expand: (school, event) => {
      const subject = (reference?: Reference) => getById(school.subjects, reference?.Id);
      const teacher = (reference?: Reference) => getById(school.users, reference?.Id);
      // Some schools begin the day with lesson 0.
      const LessonNo = (event.LessonNo ?? "") === "" ? event.OrgLessonNo : event.LessonNo;
      return {
        ...event,
        LessonNo,
        LessonHours: hoursOf(school, LessonNo),
        OrgLessonHours: hoursOf(school, event.OrgLessonNo),
        Date: event.Date || event.OrgDate,
        Subject: subject(event.Subject) || subject(event.OrgSubject),
        OrgSubject: subject(event.OrgSubject),
        Teacher: teacher(event.Teacher) || teacher(event.OrgTeacher),
        OrgTeacher: teacher(event.OrgTeacher),
      };
    },
    isWhole: ({ Date: date, LessonNo, LessonHours }) => isText(date) && (!LessonNo || Boolean(LessonHours)),
  },
  TeacherFreeDays: {
    name: "TeacherFreeDay",
    expand: ({ users }, event) => ({ ...event, Teacher: resolve(users, event.Teacher) }),
    /** An absent teacher is shown even if the school's list lacks them. */
    isWhole: ({ DateFrom, Teacher }) => isText(DateFrom) && (Teacher === false || Teacher.Id !== undefined),
  },
} satisfies Record<
  string,
  {
    name: string;
    expand: (school: ForEvents, event: Event) => Event;
    isWhole: (event: Event) => boolean;
  }
>;

export type Kind = keyof typeof kinds;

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
  const id = (school.calendars || [])[0]?.Id;
  if (id === undefined) return null;
  const { Calendar } = await client.get<{ Calendar: Record<string, Reference[]> }>(
    `/Calendars/${id}?year=${year}&month=${month}`,
  );
  if (!Calendar) return null;
  let isPartial = needed.some((list) => school[list] === undefined);
  const ask = async (kind: Kind, { Id, Url }: Reference): Promise<Event | undefined> => {
    if (!Url) return;
    const { name, expand } = kinds[kind];
    try {
      const { [name]: event } = await client.get<Record<string, Event>>(Url);
      return event && expand(school, event);
    } catch {
      const known = before?.[kind].find((event) => isSameId(event.Id, Id));
      isPartial ||= !known;
      return known;
    }
  };
  const lists = (Object.keys(kinds) as Kind[]).map(async (kind) => {
    const events = await Promise.all((Calendar[kind] ?? []).map((entry) => ask(kind, entry)));
    return [kind, events.filter((event) => event && kinds[kind].isWhole(event))];
  });
  const found = Object.fromEntries(await Promise.all(lists));
  return { ...found, isPartial };
}
