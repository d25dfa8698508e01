import { DateTime } from "luxon";
import type { LibrusDataset } from "@/services/context";
import { type LibrusClient, NoAnswer } from "../client";
import { type Absence, tryGetAbsences } from "./attendance";
import { type Behaviour, tryGetBehaviour } from "./behaviour";
import {
  type Achievement,
  type ExamResult,
  type SchoolFile,
  tryGetExams,
  tryGetFiles,
  tryGetSpecialAchievements,
} from "./files";
import * as grades from "./grades";
import { type PlannedDay, type Task, tryGetLectionPlan, tryGetRealizations, tryGetTasks } from "./lessons";
import {
  type Announcement,
  type Homework,
  type Note,
  tryGetAnnouncements,
  tryGetHomeworks,
  tryGetWarnings,
} from "./notes";
import { getSchool, orAbsent, type Profile, type School } from "./school";

declare module "@/services/context" {
  /**
   * What the register knows about one pupil. A list is absent when no answer came: then nobody knows what is in it. Screens
   * sort and clean copies.
   */
  interface LibrusDataset {
    common: School;
    isLibrus: true;
    /** Null when the register refuses to tell them. */
    nieobecnosci?: Absence[] | null;
    /** The lates among the absences, as the same records. */
    spoznienia?: Absence[] | null;
    ocenyLibrus?: grades.Grade[];
    ocenyDescriptiveLibrus?: grades.Grade[];
    ocenyDescriptiveTextLibrus?: grades.Grade[];
    ocenyPointLibrus?: grades.Grade[];
    ocenyTextLibrus?: grades.Grade[];
    ocenyAvgLibrus?: grades.Average[];
    ocenyPointAvgLibrus?: grades.Average[];
    /** Why the register refuses it, in place of the list. */
    praceDomowe?: Homework[] | { errorMessage?: string };
    uwagiLibrus?: Note[];
    plannedLessons?: Task[];
    realizedLessons?: Task[];
    planZajec?: PlannedDay[];
    announcements?: Announcement[];
    zachowanie?: Behaviour | never[];
    pliki?: SchoolFile[];
    achievements?: Achievement[];
    exams?: ExamResult[];
    /** "YYYY-MM-DD HH:mm:ss", another one after each reload. */
    dataAktualizacjiDanych: string;
    translatedTo?: Record<string, true>;
  }
}

/**
 * Asks for the school first, then for all lists at once. Only the account itself is indispensable. `known` is what the
 * school consisted of at the last time.
 */
export async function tryGetDataset(
  client: LibrusClient,
  profile: Profile,
  known?: School,
): Promise<LibrusDataset> {
  const school = await getSchool(client, profile, known);
  /** Without what it refers to, a list would come out shorter, or empty. */
  const list = <Value>(
    build: (client: LibrusClient, school: School) => Promise<Value>,
    ...needed: (keyof School)[]
  ) =>
    orAbsent(
      needed.every((name) => school[name] !== undefined)
        ? build(client, school)
        : Promise.reject(new NoAnswer()),
    );
  const forGrades = ["lessons", "subjects", "users"] as const;
  const attendance = list(tryGetAbsences);
  const lists = await inside({
    nieobecnosci: attendance.then((found) => found?.absences),
    spoznienia: attendance.then((found) => found?.lates),
    ocenyLibrus: list(grades.tryGetScores, ...forGrades, "gradesCategories"),
    ocenyDescriptiveLibrus: list(grades.tryGetDescriptiveScores, ...forGrades),
    ocenyDescriptiveTextLibrus: list(grades.tryGetDescriptiveTextScores, ...forGrades),
    ocenyPointLibrus: list(grades.tryGetPointScores, ...forGrades),
    ocenyTextLibrus: list(grades.tryGetTextScores, ...forGrades),
    ocenyAvgLibrus: list(grades.tryGetScoresAverages),
    ocenyPointAvgLibrus: list(grades.tryGetPointScoresAverages),
    praceDomowe: list(tryGetHomeworks),
    uwagiLibrus: list(tryGetWarnings),
    plannedLessons: list(tryGetTasks),
    realizedLessons: list(tryGetRealizations),
    planZajec: list(tryGetLectionPlan, "timetable", "lessons", "subjects", "units"),
    announcements: list(tryGetAnnouncements),
    zachowanie: list(tryGetBehaviour),
    pliki: list(tryGetFiles),
    achievements: list(tryGetSpecialAchievements),
    exams: list(tryGetExams),
  });
  return {
    common: school,
    isLibrus: true,
    ...lists,
    dataAktualizacjiDanych: DateTime.now().toFormat("yyyy-MM-dd HH:mm:ss"),
  };
}

async function inside<Parts extends Record<string, unknown>>(parts: Parts) {
  const values = await Promise.all(Object.values(parts));
  const names = Object.keys(parts);
  return Object.fromEntries(names.map((name, index) => [name, values[index]])) as {
    [Name in keyof Parts]: Awaited<Parts[Name]>;
  };
}
