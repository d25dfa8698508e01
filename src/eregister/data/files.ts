import type { Flag, Id } from "@/services/values";
import type { LibrusClient } from "../client/client";
import { getById } from "./records";
import type { School } from "./school";

export interface SchoolFile {
  displayName: string;
  addedOnDate: string;
  /** Its file name is the type of the file, as in "/icons/pdf.png". Some files have none. */
  iconUrl: string | null;
}

export interface Achievement {
  date: string;
  idType: Id;
  achievement: string;
  Type?: string;
}

export interface ExamResult {
  type: string;
  result?: string;
  date?: string;
  dismiss?: Flag;
  noCertificate?: string;
}

export async function tryGetFiles(client: LibrusClient): Promise<SchoolFile[]> {
  const { Data } = await client.get<{ Data: SchoolFile[] }>("/SchoolFiles");
  return Data ?? [];
}

export async function tryGetSpecialAchievements(client: LibrusClient): Promise<Achievement[]> {
  const [{ data }, { data: types }] = await Promise.all([
    client.get<{ data: Achievement[] }>("/SpecialAchievement"),
    client.get<{ data: { id: Id; name: string }[] }>("/SpecialAchievement/Types"),
  ]);
  if (!data || !types) return [];
  return data.map((achievement) => {
    const { name } = getById(types, achievement.idType, ({ id }) => id) || {};
    return { ...achievement, Type: name };
  });
}

export async function tryGetExams(client: LibrusClient, { profile }: School<never>): Promise<ExamResult[]> {
  const { data } = await client.get<{ data: ExamResult[] }>(`/ExamResult/${profile.UserId}`);
  return data ?? [];
}
