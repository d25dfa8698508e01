import { classTitle, fullName, nameOf, type Reference, resolve } from "./records";
import type { School } from "./school";

/** What a lesson names. */
export const inLesson = ["lessons", "subjects", "users", "classes"] as const;
export type InLesson = (typeof inLesson)[number];

/** A lesson with its subject, teacher and class; each is empty when the lesson names none, and false when it isn't known. */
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

/** The parts of a lesson as most rows show them. */
export function describeLesson(school: School<InLesson>, reference: Reference | undefined) {
  const { subject, teacher, ownClass } = lessonOf(school, reference);
  return {
    subject: nameOf(subject),
    teacher: fullName(teacher) || "-",
    className: (ownClass && classTitle(ownClass)) || undefined,
  };
}
