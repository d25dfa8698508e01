import type { Id } from "@/services/values";
import { daysLater, today } from "@/ui/calendar";
import type { LibrusClient } from "../client/client";
import { describeLesson, type InLesson, lessonOf } from "./lesson";
import {
  classTitle,
  getById,
  type Hours,
  isText,
  type Lesson,
  type Named,
  type Person,
  type Reference,
  type SchoolClass,
} from "./records";
import { hoursOf, type School, type TimetableEntry } from "./school";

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
}

interface SentTask {
  Id: Id;
  Date: string;
  Topic?: string;
  LessonNo: number;
  Lesson?: Reference;
  AddedBy?: Reference;
  PlannedLessonLinks?: { Name: string; Url: string }[];
}

/** A lesson with its topic, planned or held. */
export interface Task extends Omit<SentTask, "Lesson" | "AddedBy"> {
  Lesson:
    | {
        Id: Id;
        Subject: Partial<Named> | false;
        Teacher: Partial<Person> | false;
        Class: Partial<SchoolClass> | false;
      }
    | false;
  AddedBy: Person | false;
  lessonHours?: Hours;
}

/** How many days back and ahead a timetable is read. Schools write "9999-12-31" for a timetable without an end. */
const MOST_DAYS = 366;

/** All days of a timetable entry, which stands for one day of the week. */
function daysOf({ DateFrom, DateTo, DayOfTheWeek }: TimetableEntry): string[] {
  const days: string[] = [];
  const [earliest, latest] = [daysLater(today(), -MOST_DAYS), daysLater(today(), MOST_DAYS)];
  const begin = DateFrom < earliest ? earliest : DateFrom;
  const ahead = (Number(DayOfTheWeek) - new Date(Date.parse(begin)).getUTCDay() + 7) % 7;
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
  let id = 0;
  return (school.timetable || [])
    .flatMap((entry) => {
      const { subject, teacher, className } = describeLesson(school, entry.Lesson);
      const { Id: roomId, Symbol: room } = entry.Classroom ?? {};
      return daysOf(entry).map((date) => ({
        id: ++id,
        date,
        lessonNo: entry.LessonNo,
        hours: hoursOf(school, entry.LessonNo),
        subject: subject as string,
        className,
        groupName: groupOf(school, entry),
        teacher,
        room: roomId === undefined ? undefined : room,
      }));
    })
    .filter(({ subject }) => isText(subject));
}

type ForTasks = School<InLesson | "units">;

async function tasks(client: LibrusClient, school: ForTasks, path: string, field: string): Promise<Task[]> {
  const reply = await client.get<Record<string, SentTask[]>>(path);
  return (reply[field] ?? []).map((task) => {
    const { lesson, subject, teacher, ownClass } = lessonOf(school, task.Lesson);
    return {
      ...task,
      Date: (task.Date ?? "").slice(0, 10),
      Lesson: lesson && { ...(lesson as Lesson), Subject: subject, Teacher: teacher, Class: ownClass },
      AddedBy: getById(school.users, task.AddedBy?.Id),
      lessonHours: hoursOf(school, task.LessonNo),
    };
  });
}

export const tryGetTasks = (client: LibrusClient, school: ForTasks) =>
  tasks(client, school, "/PlannedLessons", "PlannedLessons");

export const tryGetRealizations = (client: LibrusClient, school: ForTasks) =>
  tasks(client, school, "/Realizations", "Realizations");
