import { classTitle, fullName, getById, nameOf, type Reference, resolve } from "./records";
import type { School } from "./school";

/** The lists of the school that a lesson refers to. */
export const inLesson = ["lessons", "subjects", "users", "classes"] as const;
export type InLesson = (typeof inLesson)[number];

/**
 * A lesson's subject, teacher and class. Each is false if the school's list lacks it. Without a teacher or a class, these are
 * empty.
 */
export function lessonOf(school: School<InLesson>, reference: Reference | undefined) {
  const lesson = resolve(school.lessons, reference) || {};
  return {
    subject: getById(school.subjects, lesson.Subject?.Id),
    teacher: resolve(school.users, lesson.Teacher),
    ownClass: resolve(school.classes, lesson.Class),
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
