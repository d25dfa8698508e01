import { DateTime } from "luxon";
import { byKey, flag, from, list, number, type Read, record, text } from "@/services/replies";
import { nameOf } from "../data/records";
import type { LibrusClient, PlannedLesson } from "../pupil";

/** A lesson as it really takes place. */
const actualLesson = record({ LessonNo: number }, { Subject: record({ Name: text }), IsCanceled: flag });

/** The lessons by day ("YYYY-MM-DD"). Each day comes as a list for each lesson number. */
const timetable = byKey(from(list(list(actualLesson)), (lessons) => lessons.flat()));
export type Timetable = Read<typeof timetable>;

/** The week that begins with this Monday. */
async function tryGetTimetables(client: LibrusClient, weekStart: string): Promise<Timetable> {
  const reply = await client.get(`/Timetables?weekStart=${weekStart}`, record({}, { Timetable: timetable }));
  return reply.Timetable;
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
 * shows as planned. If none can, it throws, so that they are soon asked for again.
 */
export async function tryGetMonth(
  client: LibrusClient,
  month: string,
  before?: Timetable,
): Promise<Timetable> {
  const asked = mondaysOf(month).map((monday) => tryGetTimetables(client, monday).catch(() => undefined));
  const weeks = await Promise.all(asked);
  if (!weeks.some(Boolean)) throw new Error("No answer");
  return Object.assign({}, before, ...weeks);
}

/** Whether nothing remains of a lesson. A lesson that was moved to another room or group is there twice, once cancelled. */
export function isCancelled(
  timetable: Timetable | undefined,
  { date, lessonNo, subject }: PlannedLesson,
): boolean {
  const entries = (timetable?.[date] ?? []).filter(
    ({ LessonNo, Subject }) =>
      LessonNo === lessonNo && nameOf(Subject)?.toLowerCase() === subject.toLowerCase(),
  );
  return entries.length > 0 && entries.every(({ IsCanceled }) => IsCanceled);
}

/** The plan with what is taught at the hours of cancelled lessons. Other groups' subjects at the same hour don't count. */
export const withReplacements = (
  plan: readonly PlannedLesson[],
  timetable: Timetable | undefined,
): PlannedLesson[] =>
  plan.map((lesson) => {
    if (!isCancelled(timetable, lesson)) return lesson;
    const { date, lessonNo } = lesson;
    const planned = plan.filter((one) => one.date === date && one.lessonNo === lessonNo);
    const isPlanned = (name: string) =>
      planned.some(({ subject }) => subject.toLowerCase() === name.toLowerCase());
    const subject = timetable?.[date]
      ?.filter(({ LessonNo, IsCanceled }) => LessonNo === lessonNo && !IsCanceled)
      .map(({ Subject }) => nameOf(Subject))
      .find((name) => name && !isPlanned(name));
    return subject ? { ...lesson, subject, teacher: "-", room: undefined, isReplacement: true } : lesson;
  });

/** The lessons of a day in order. Of several at the same time, the last one in the plan counts. */
export function lessonsOn(plan: readonly PlannedLesson[], day: string): PlannedLesson[] {
  const lessons = plan.filter(({ date, subject }) => date === day && subject);
  const byNumber = new Map(lessons.map((lesson) => [lesson.lessonNo, lesson]));
  return [...byNumber.values()].sort((one, other) => one.lessonNo - other.lessonNo);
}
