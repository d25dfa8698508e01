import type { LibrusClient } from "../../pupil";

export interface Absent {
  /** "YYYY-MM-DD" */
  date: string;
  /** The numbers of the lessons. */
  lessons: readonly (number | undefined)[];
}

/** Excuses lessons of a day. For `ask()`. */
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
