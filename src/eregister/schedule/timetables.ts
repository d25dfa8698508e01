import type { LibrusClient } from "../pupil";

/** A lesson of the timetable as it has come about this week. */
export interface ActualLesson {
  LessonNo: number | string;
  Subject?: { Name?: string };
  IsCanceled?: boolean;
}

/** By day, "YYYY-MM-DD", and by lesson number: several lessons may share one. */
export type Timetable = Record<string, ActualLesson[][]>;

/** The week that begins with this Monday. */
export async function tryGetTimetables(client: LibrusClient, weekStart: string): Promise<Timetable> {
  const { Timetable: timetable } = await client.get<{ Timetable: Timetable }>(
    `/Timetables?weekStart=${weekStart}`,
  );
  return timetable ?? {};
}
