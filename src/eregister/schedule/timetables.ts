import { DateTime } from "luxon";
import type { LibrusClient, PlannedLesson } from "../pupil";

/** A lesson as it really takes place. */
interface ActualLesson {
  LessonNo: number | string;
  Subject?: { Name?: string };
  IsCanceled?: boolean;
}

/** By day ("YYYY-MM-DD") and lesson number. Several lessons may have the same number. */
export type Timetable = Record<string, ActualLesson[][]>;

/** The week that begins with this Monday. */
async function tryGetTimetables(client: LibrusClient, weekStart: string): Promise<Timetable> {
  const { Timetable: timetable } = await client.get<{ Timetable: Timetable }>(
    `/Timetables?weekStart=${weekStart}`,
  );
  return timetable ?? {};
}

/** The Mondays of a month's weeks. If the month begins on a Sunday, that day is left out, as it has no lessons. */
export function mondaysOf(month: string): string[] {
  const first = DateTime.fromISO(month).startOf("month");
  const mondays: string[] = [];
  for (
    let day = first.plus({ days: 1 }).startOf("week");
    day < first.plus({ months: 1 });
    day = day.plus({ weeks: 1 })
  )
    mondays.push(day.toFormat("yyyy-MM-dd"));
  return mondays;
}

/**
 * The lessons of a month as they take place. A week that can't be loaded is taken from the last answer, or else
 * shows as planned.
 */
export async function tryGetMonth(
  client: LibrusClient,
  month: string,
  before?: Timetable,
): Promise<Timetable> {
  const weeks = mondaysOf(month).map((monday) => tryGetTimetables(client, monday).catch(() => ({})));
  return Object.assign({}, before, ...(await Promise.all(weeks)));
}

export const isCancelled = (
  timetable: Timetable | null | undefined,
  { date, lessonNo, subject }: PlannedLesson,
): boolean =>
  Object.values(timetable?.[date] ?? {})
    .flat()
    .some(
      (lesson) =>
        lesson?.IsCanceled &&
        String(lesson.LessonNo) === String(lessonNo) &&
        lesson.Subject?.Name?.toLowerCase() === subject.toLowerCase(),
    );

/** The lessons of a day in order. Of several at the same time, the last one in the plan counts. */
export function lessonsOn(plan: readonly PlannedLesson[], day: string): PlannedLesson[] {
  const lessons = plan.filter(({ date, subject }) => date === day && subject);
  const byNumber = new Map(lessons.map((lesson) => [lesson.lessonNo, lesson]));
  return [...byNumber.values()].sort((one, other) => one.lessonNo - other.lessonNo);
}
