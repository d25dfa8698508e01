import { classTitle, fullName, nameOf, type Reference, resolve } from "./records";
import type { School } from "./school";

/** The lists of the school that a lesson refers to. */
export const inLesson = ["lessons", "subjects", "users", "classes"] as const;
export type InLesson = (typeof inLesson)[number];

/**
 * A lesson with its subject, teacher and class. Each is empty if the lesson has none, and false if the school's list
 * lacks it.
 */
export function lessonOf(school: School<InLesson>, reference: Reference | undefined) {
  const lesson = resolve(school.lessons, reference?.Id === undefined ? undefined : reference);
  const found = lesson && lesson.Id !== undefined ? lesson : undefined;
  return {
    lesson: found ?? (false as const),
    subject: resolve(school.subjects, found?.Subject),
    teacher: resolve(school.users, found?.Teacher),
    ownClass: resolve(school.classes, found?.Class),
  };
}

/** The fields of a lesson that most rows show. */
export function describeLesson(school: School<InLesson>, reference: Reference | undefined) {
  const { subject, teacher, ownClass } = lessonOf(school, reference);
  return {
    subject: nameOf(subject),
    teacher: fullName(teacher) || "-",
    className: (ownClass && classTitle(ownClass)) || undefined,
  };
}
