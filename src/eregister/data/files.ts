import { flag, id, list, type Read, record, text } from "@/services/replies";
import type { LibrusClient } from "../client/client";
import { getById } from "./records";
import type { School } from "./school";

const file = record(
  { displayName: text },
  {
    /** "YYYY-MM-DD HH:mm:ss" */
    addedOnDate: text,
    /** Its file name is the type of the file, as in "/icons/pdf.png". Some files have none. */
    iconUrl: text,
  },
);
export interface SchoolFile extends Read<typeof file> {}

const achievement = record({ achievement: text }, { date: text, idType: id });
export interface Achievement extends Read<typeof achievement> {
  Type?: string;
}

const exam = record({ type: text }, { result: text, date: text, dismiss: flag, noCertificate: text });
export interface ExamResult extends Read<typeof exam> {}

export async function tryGetFiles(client: LibrusClient): Promise<SchoolFile[]> {
  const { Data } = await client.get("/SchoolFiles", record({}, { Data: list(file) }));
  return Data;
}

/** Without an answer about their types, achievements show without them. */
export async function tryGetSpecialAchievements(client: LibrusClient): Promise<Achievement[]> {
  const [{ data }, types] = await Promise.all([
    client.get("/SpecialAchievement", record({}, { data: list(achievement) })),
    client
      .get("/SpecialAchievement/Types", record({}, { data: list({ id, name: text }) }))
      .catch(() => undefined),
  ]);
  return data.map((one) => {
    const { name } = getById(types?.data, one.idType, (type) => type.id) || {};
    return { ...one, Type: name };
  });
}

export async function tryGetExams(client: LibrusClient, { profile }: School<never>): Promise<ExamResult[]> {
  const { data } = await client.get(`/ExamResult/${profile.UserId}`, record({}, { data: list(exam) }));
  return data;
}
