import { from, record, text } from "@/services/replies";
import type { LibrusClient } from "../../pupil";

export interface Absent {
  /** "YYYY-MM-DD" */
  date: string;
  /** The numbers of the lessons. */
  lessons: readonly (number | undefined)[];
}

export const isAccepted = from(record({}, { Status: text }), ({ Status }) => Status === "OK" || undefined);

/** Excuses lessons of a day. For `ask()`. */
export const tryJustifyAbsences = (
  client: LibrusClient,
  { date, lessons }: Absent,
  messageFromParent: string,
) =>
  client.post("/Justifications", {
    messageFromParent,
    lessons,
    dateFrom: date,
    dateTo: date,
    sendNotify: false,
  });
