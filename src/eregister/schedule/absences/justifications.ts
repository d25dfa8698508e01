import type { LibrusClient } from "../../pupil";

export interface Absent {
  /** "YYYY-MM-DD" */
  date: string;
  /** The lessons' numbers. */
  lessons: readonly (number | undefined)[];
}

/** For `ask()`. A parent's word on why the pupil was away. */
export const tryJustifyAbsences = (
  client: LibrusClient,
  { date, lessons }: Absent,
  messageFromParent: string,
) =>
  client.post<{ Status?: string }>("/Justifications", {
    messageFromParent,
    lessons,
    dateFrom: date,
    dateTo: date,
    sendNotify: false,
  });
