import { filled, id, list, number, type Read, record, text } from "@/services/replies";
import { daysLater, today } from "@/ui/calendar";
import type { LibrusClient } from "../client/client";
import { describeLesson, type InLesson } from "./lesson";
import { attachment, classTitle, getById, type Hours, reference, type TimetableEntry } from "./records";
import { hoursOf, type School } from "./school";

/** A lesson on a certain day. */
export interface PlannedLesson {
  id: number;
  /** "YYYY-MM-DD" */
  date: string;
  lessonNo: number;
  hours?: Hours;
  subject: string;
  className?: string;
  /** For lessons of a part of the class, or of several classes. */
  groupName?: string;
  teacher: string;
  room?: string;
  /** It is taught in place of the planned subject. */
  isReplacement?: boolean;
}

const task = record(
  {
    Id: id,
    /** It begins with "YYYY-MM-DD". */
    Date: filled,
  },
  {
    Topic: text,
    LessonNo: number,
    Lesson: reference,
    PlannedLessonLinks: list(attachment),
  },
);

/** A lesson with its topic, planned or held. */
export interface Task extends Read<typeof task> {
  subject?: string;
  teacher: string;
  /** When the lesson begins, such as "08:55". */
  begin?: string;
}

/** How many days back and ahead a timetable is read. Schools write "9999-12-31" for a timetable without an end. */
const MOST_DAYS = 366;

/** All days of a timetable entry, which stands for one day of the week. */
function daysOf({ DateFrom, DateTo = "", DayOfTheWeek }: TimetableEntry): string[] {
  const days: string[] = [];
  const [earliest, latest] = [daysLater(today(), -MOST_DAYS), daysLater(today(), MOST_DAYS)];
  const begin = DateFrom < earliest ? earliest : DateFrom;
  const ahead = (DayOfTheWeek - new Date(Date.parse(begin)).getUTCDay() + 7) % 7;
  if (Number.isNaN(ahead)) return days;
  const end = Date.parse(DateTo) && DateTo < latest ? DateTo : latest;
  for (let day = daysLater(begin, ahead); day < end; day = daysLater(day, 7)) days.push(day);
  return days;
}

function groupOf(school: School<"virtualClasses">, { VirtualClass }: TimetableEntry) {
  const found = getById(school.virtualClasses, VirtualClass?.Id);
  return found ? found.Name || classTitle(found) : undefined;
}

/** The timetable day by day. The entries keep the register's order; they aren't sorted by date. */
export async function tryGetLectionPlan(
  _client: LibrusClient,
  school: School<InLesson | "timetable" | "units" | "virtualClasses">,
): Promise<PlannedLesson[]> {
  let last = 0;
  return (school.timetable ?? []).flatMap((entry) => {
    const { subject, teacher, className } = describeLesson(school, entry.Lesson);
    if (subject === undefined) return [];
    return daysOf(entry).map((date) => ({
      id: ++last,
      date,
      lessonNo: entry.LessonNo,
      hours: hoursOf(school, entry.LessonNo),
      subject,
      className,
      groupName: groupOf(school, entry),
      teacher,
      room: entry.Classroom?.Symbol,
    }));
  });
}

type ForTasks = School<InLesson | "units">;

const withLesson = (school: ForTasks, tasks: Read<typeof task>[]): Task[] =>
  tasks.map((one) => ({
    ...one,
    ...describeLesson(school, one.Lesson),
    Date: one.Date.slice(0, 10),
    begin: hoursOf(school, one.LessonNo)?.From,
  }));

export async function tryGetTasks(client: LibrusClient, school: ForTasks): Promise<Task[]> {
  const reply = await client.get("/PlannedLessons", record({}, { PlannedLessons: list(task) }));
  return withLesson(school, reply.PlannedLessons);
}

export async function tryGetRealizations(client: LibrusClient, school: ForTasks): Promise<Task[]> {
  const reply = await client.get("/Realizations", record({}, { Realizations: list(task) }));
  return withLesson(school, reply.Realizations);
}
