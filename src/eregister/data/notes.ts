import { DateTime } from "luxon";
import { byKey, filled, id, list, number, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import type { LibrusClient } from "../client/client";
import { newestFirst } from "./dates";
import { describeLesson, type InLesson } from "./lesson";
import { type Attachment, attachment, getById, nameOf, type Person, reference, resolve } from "./records";
import type { School } from "./school";

const assignment = record(
  {
    Id: id,
    /** "YYYY-MM-DD", as is `Date`. */
    DueDate: filled,
  },
  {
    Text: text,
    Topic: text,
    Date: text,
    Lesson: reference,
    VirtualClass: reference,
    Category: reference,
    Teacher: reference,
    HomeworkAssigmentFiles: list(attachment),
    /** By the pupil's id. */
    StudentsMarkedAsDoneDate: byKey(text),
  },
);

export interface Homework {
  files: Attachment[];
  className: string;
  subject: string;
  id: Id;
  text?: string;
  topic?: string;
  /** "YYYY-MM-DD" */
  due: string;
  date?: string;
  category: string;
  teacher: Person | false;
  /** The day on which the pupil marked it as done. */
  completedAt?: string;
}

const sentNote = record(
  { Id: id, Text: text },
  {
    Date: text,
    /** Above 0 for praise. */
    Positive: number,
    Teacher: reference,
    Category: reference,
  },
);

/** A teacher's note about the pupil. */
export interface Note extends Omit<Read<typeof sentNote>, "Teacher" | "Category"> {
  Teacher: Partial<Person> | false;
  Category: { CategoryName?: string } | false;
}

const notice = record({ Id: id }, { Content: text, Subject: text, AddedBy: reference, StartDate: text });

export interface Announcement {
  id: Id;
  text: string;
  title: string;
  addedBy: Person | false;
  /** "YYYY-MM-DD" */
  date: string;
}

/** `errorMessage` is the register's reason for a refusal. */
export async function tryGetHomeworks(
  client: LibrusClient,
  school: School<InLesson | "virtualClasses" | "homeworkAssignmentsCategories">,
): Promise<Homework[] | { errorMessage: string }> {
  const { HomeWorkAssignments, errorMessage } = await client.get(
    "/HomeWorkAssignments",
    record({}, { HomeWorkAssignments: list(assignment), errorMessage: text }),
  );
  if (errorMessage) return { errorMessage };
  return HomeWorkAssignments.map((one) => {
    const { subject, className } = describeLesson(school, one.Lesson);
    const virtualClass = getById(school.virtualClasses, one.VirtualClass?.Id);
    const ofVirtualClass = virtualClass && getById(school.subjects, virtualClass.Subject?.Id);
    const category = getById(school.homeworkAssignmentsCategories, one.Category?.Id);
    return {
      files: one.HomeworkAssigmentFiles,
      className: className ?? "-",
      subject: subject ?? nameOf(ofVirtualClass) ?? "-",
      id: one.Id,
      text: one.Text,
      topic: one.Topic,
      due: one.DueDate,
      date: one.Date,
      category: nameOf(category) ?? "-",
      teacher: getById(school.users, one.Teacher?.Id),
      completedAt: one.StudentsMarkedAsDoneDate[String(school.profile.UserId)]?.slice(0, 10),
    };
  });
}

/** Newest first. */
export async function tryGetWarnings(
  client: LibrusClient,
  school: School<"users" | "warnsCategories">,
): Promise<Note[]> {
  const { Notes } = await client.get("/Notes", record({}, { Notes: list(sentNote) }));
  return newestFirst(Notes, ({ Date: date }) => date).map((note) => ({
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
  const { SchoolNotices } = await client.get("/SchoolNotices", record({}, { SchoolNotices: list(notice) }));
  const announcements = SchoolNotices.map(({ Id, Content = "", Subject = "", AddedBy, StartDate }) => ({
    id: Id,
    text: Content,
    title: Subject,
    addedBy: getById(school.users, AddedBy?.Id),
    // An announcement without a date counts as new.
    date: StartDate?.slice(0, 10) || DateTime.now().toISODate(),
  }));
  return newestFirst(announcements, ({ date }) => date);
}
