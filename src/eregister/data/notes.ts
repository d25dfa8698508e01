import { DateTime } from "luxon";
import type { Id } from "@/services/values";
import type { LibrusClient, Refusal } from "../client/client";
import { newestFirst } from "./dates";
import { describeLesson, type InLesson } from "./lesson";
import { getById, isText, nameOf, type Person, type Reference, resolve } from "./records";
import type { School } from "./school";

interface Assignment {
  Id: Id;
  Text?: string;
  Topic?: string;
  /** "YYYY-MM-DD", as is `Date`. */
  DueDate?: string;
  Date?: string;
  Lesson?: Reference;
  VirtualClass?: Reference;
  Category?: Reference;
  Teacher?: Reference;
  onlineLessonUrl?: unknown;
  HomeworkAssigmentFiles?: { Name: string; Url: string }[] | null;
  StudentsMarkedAsDoneDate?: Record<string, string>;
}

export interface Homework {
  files: { Name: string; Url: string }[];
  className: string;
  subject: string;
  id: Id;
  text?: string;
  topic?: string;
  /** "YYYY-MM-DD" */
  due: string;
  date?: string;
  category: string;
  onlineLessonUrl?: unknown;
  teacher: Person | false;
  /** The day on which the pupil marked it as done. */
  completedAt: string | false;
}

interface SentNote {
  Id: Id;
  Date: string;
  /** Above 0 for praise. */
  Positive?: number | null;
  Text: string;
  Teacher?: Reference;
  Category?: Reference;
}

/** A teacher's note about the pupil. */
export interface Note extends Omit<SentNote, "Teacher" | "Category"> {
  Teacher: Partial<Person> | false;
  Category: { CategoryName?: string } | false;
}

export interface Announcement {
  id: Id;
  text: string;
  title: string;
  addedBy: Person | false;
  /** "YYYY-MM-DD" */
  date: string;
}

interface Notice {
  Id?: Id;
  Content: string;
  Subject: string;
  AddedBy?: Reference;
  StartDate?: string;
}

/** `errorMessage` is the register's reason for a refusal. */
export async function tryGetHomeworks(
  client: LibrusClient,
  school: School<InLesson | "virtualClasses" | "homeworkAssignmentsCategories">,
): Promise<Homework[] | Refusal> {
  const reply = await client.get<{ HomeWorkAssignments: Assignment[] }>("/HomeWorkAssignments");
  if (reply.errorMessage) return { errorMessage: reply.errorMessage };
  return (reply.HomeWorkAssignments ?? [])
    .map((assignment) => {
      const { subject, className } = describeLesson(school, assignment.Lesson);
      const virtualClass = getById(school.virtualClasses, assignment.VirtualClass?.Id);
      const ofVirtualClass = virtualClass && getById(school.subjects, virtualClass.Subject?.Id);
      const category = getById(school.homeworkAssignmentsCategories, assignment.Category?.Id);
      const doneAt = assignment.StudentsMarkedAsDoneDate?.[String(school.profile.UserId)];
      return {
        files: assignment.HomeworkAssigmentFiles ?? [],
        className: className ?? "-",
        subject: subject ?? nameOf(ofVirtualClass) ?? "-",
        id: assignment.Id,
        text: assignment.Text,
        topic: assignment.Topic,
        due: assignment.DueDate as string,
        date: assignment.Date,
        category: nameOf(category) ?? "-",
        onlineLessonUrl: assignment.onlineLessonUrl,
        teacher: getById(school.users, assignment.Teacher?.Id),
        completedAt: doneAt ? doneAt.slice(0, 10) : (false as const),
      };
    })
    .filter(({ due }) => isText(due));
}

/** Newest first. */
export async function tryGetWarnings(
  client: LibrusClient,
  school: School<"users" | "warnsCategories">,
): Promise<Note[]> {
  const { Notes } = await client.get<{ Notes: SentNote[] }>("/Notes");
  return newestFirst(Notes ?? [], ({ Date: date }) => date).map((note) => ({
    ...note,
    Teacher: resolve(school.users, note.Teacher),
    Category: resolve(school.warnsCategories, note.Category),
  }));
}

/** Newest first. */
export async function tryGetAnnouncements(
  client: LibrusClient,
  school: School<"users">,
): Promise<Announcement[]> {
  const { SchoolNotices } = await client.get<{ SchoolNotices: Notice[] }>("/SchoolNotices");
  const notices = (SchoolNotices ?? [])
    .filter(({ Id }) => Id)
    .map(({ Id, Content, Subject, AddedBy, StartDate }) => ({
      id: Id as Id,
      text: Content,
      title: Subject,
      addedBy: getById(school.users, AddedBy?.Id),
      // An announcement without a date counts as new.
      date: StartDate?.slice(0, 10) || DateTime.now().toISODate(),
    }))
    .filter(({ text, title }) => isText(text) && isText(title));
  return newestFirst(notices, ({ date }) => date);
}
