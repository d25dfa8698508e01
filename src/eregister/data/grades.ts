import type { Id } from "@/services/values";
import type { LibrusClient } from "../client/client";
import { type InLesson, lessonOf } from "./lesson";
import type { SchoolClass } from "./records";
import {
  getById,
  isText,
  type Lesson,
  type Named,
  nameOf,
  type Person,
  type Reference,
  resolve,
} from "./records";
import type { GradeCategory, School, SchoolList } from "./school";

/** A grade as the register sends it. */
interface Sent {
  Id: Id;
  Lesson?: Reference;
  Subject?: Reference;
  Category?: Reference;
  Skill?: Reference;
  AddedBy?: Reference;
  Grade?: string | number;
  GradeValue?: number;
  RealGradeValue?: string | number;
  Map?: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  AddDate: string;
  Semester: number;
  IsSemester?: boolean;
  IsSemesterProposition?: boolean;
  IsFinal?: boolean;
  IsFinalProposition?: boolean;
  Phrase?: string;
}

/** A grade with the records that it refers to. */
export interface Grade extends Omit<Sent, "Lesson" | "Subject" | "Category" | "AddedBy" | "Grade"> {
  Grade: string;
  Lesson: Partial<Lesson> | false;
  Subject: Named;
  Teacher: Partial<Person> | false;
  Class: Partial<SchoolClass> | false;
  /** Empty if the grade has none; false if the school's list lacks it. */
  Category: Partial<GradeCategory> | false;
  AddedBy: Partial<Person>;
  /** The teacher's comment. */
  comment?: string;
  /** Only descriptive grades have one. */
  GradeColor?: string;
}

/** The averages of a subject, by semester. */
export interface Average {
  Subject: Partial<Named> | false;
  Semester1?: string | number;
  Semester2?: string | number;
  FullYear?: string | number;
}

interface Comment {
  Grade?: Reference;
  Text?: string;
}

type Comments = readonly Comment[];
type ForGrades<More extends SchoolList = never> = School<InLesson | "gradesCategories" | More>;
type Expanded = Omit<Grade, "Grade" | "Subject" | "AddedBy"> & {
  [Field in "Grade" | "Subject" | "AddedBy"]?: unknown;
};

async function sentGrades(client: LibrusClient, kind: string): Promise<Sent[]> {
  const { Grades } = await client.get<{ Grades: Sent[] }>(`/${kind}`);
  return Grades ?? [];
}

/** Without an answer, the grades show without comments. */
async function commentsOn(client: LibrusClient, kind: string): Promise<Comments> {
  const reply = await client.get<{ Comments: Comment[] }>(`/${kind}/Comments`).catch(() => undefined);
  return reply?.Comments ?? [];
}

function expand(grade: Sent, school: ForGrades, comments: Comments = []): Expanded {
  const { lesson, subject, teacher, ownClass } = lessonOf(school, grade.Lesson);
  const comment = getById(comments, grade.Id, ({ Grade }) => Grade?.Id);
  return {
    ...grade,
    // Some come as numbers.
    Grade: typeof grade.Grade === "number" ? String(grade.Grade) : grade.Grade,
    Lesson: lesson,
    Subject: subject,
    Teacher: teacher,
    Class: ownClass,
    Category: resolve(school.gradesCategories, grade.Category),
    AddedBy: resolve(school.users, grade.AddedBy),
    comment: comment ? comment.Text : undefined,
  };
}

/** A grade without its subject or teacher can't be shown. */
function isWhole(grade: Expanded): grade is Grade {
  const { FirstName, LastName } = (grade.AddedBy || {}) as Partial<Person>;
  return (
    isText(nameOf(grade.Subject as Named | false)) &&
    isText(grade.Grade) &&
    isText(grade.AddDate) &&
    (isText(LastName) || isText(FirstName))
  );
}

const hasLesson = ({ Subject, Lesson }: Sent) => Boolean(Subject && Lesson);

export async function tryGetScores(client: LibrusClient, school: ForGrades): Promise<Grade[]> {
  const [grades, comments] = await Promise.all([sentGrades(client, "Grades"), commentsOn(client, "Grades")]);
  return grades
    .filter(hasLesson)
    .map((grade) => expand(grade, school, comments))
    .filter(isWhole)
    .filter(({ Category }) => Category);
}

const descriptiveColors: Record<number, string> = { 1: "#bb2222", 2: "#808022", 3: "#228822" };

export async function tryGetDescriptiveScores(
  client: LibrusClient,
  school: ForGrades<"descriptiveGradesSkills">,
): Promise<Grade[]> {
  const kind = "DescriptiveGrades";
  const [grades, comments] = await Promise.all([sentGrades(client, kind), commentsOn(client, kind)]);
  return grades
    .map((sent) => {
      const text = sent.Map || sent.RealGradeValue || sent.Grade;
      const color = !sent.Map && descriptiveColors[Number.parseInt(String(sent.Grade), 10)];
      return { sent, color, Grade: text ? String(text) : undefined };
    })
    .filter(({ sent, Grade }) => hasLesson(sent) && Grade)
    .map(({ sent, color, Grade }) => {
      const grade = expand(sent, school, comments);
      const skill = getById(school.descriptiveGradesSkills, sent.Skill?.Id);
      return { ...grade, Grade, Category: skill || grade.Category, ...(color && { GradeColor: color }) };
    })
    .filter(isWhole);
}

/** A descriptive grade is a text of any length, so it is shown as a comment. */
const inWords = (sent: Sent, school: ForGrades, category: GradeCategory | false): Expanded => {
  const grade = expand(sent, school);
  return {
    ...grade,
    Grade: "T",
    comment: sent.Grade as string | undefined,
    Category: category || grade.Category,
  };
};

export async function tryGetDescriptiveTextScores(
  client: LibrusClient,
  school: ForGrades<"descriptiveTextGradesSkills">,
): Promise<Grade[]> {
  const grades = await sentGrades(client, "DescriptiveTextGrades");
  return grades
    .filter(hasLesson)
    .map((sent) => inWords(sent, school, getById(school.descriptiveTextGradesSkills, sent.Skill?.Id)))
    .filter(isWhole);
}

export async function tryGetTextScores(
  client: LibrusClient,
  school: ForGrades<"textGradesCategories">,
): Promise<Grade[]> {
  const grades = await sentGrades(client, "TextGrades");
  return grades
    .filter(hasLesson)
    .map((sent) => inWords(sent, school, getById(school.textGradesCategories, sent.Category?.Id)))
    .filter(isWhole);
}

export async function tryGetPointScores(
  client: LibrusClient,
  school: ForGrades<"pointGradesCategories">,
): Promise<Grade[]> {
  const kind = "PointGrades";
  const [grades, comments] = await Promise.all([sentGrades(client, kind), commentsOn(client, kind)]);
  return grades
    .map((sent) => ({ sent, points: sent.GradeValue || sent.Grade }))
    .filter(({ sent, points }) => hasLesson(sent) && points)
    .map(({ sent, points }) => {
      const grade = expand(sent, school, comments);
      const category = getById(school.pointGradesCategories, sent.Category?.Id);
      const { ValueTo } = category || {};
      return {
        ...grade,
        Category: category || grade.Category,
        Grade: ValueTo ? `${Number.parseFloat(String(points))}/${ValueTo}` : String(points),
      };
    })
    .filter(isWhole);
}

async function averages(client: LibrusClient, school: School<"subjects">, path: string): Promise<Average[]> {
  const { Averages } = await client.get<{ Averages: (Average & { Subject?: Reference })[] }>(path);
  return (Averages ?? [])
    .filter(({ Subject }) => Subject)
    .map((average) => ({ ...average, Subject: resolve(school.subjects, average.Subject as Reference) }));
}

export const tryGetScoresAverages = (client: LibrusClient, school: School<"subjects">) =>
  averages(client, school, "/Grades/Averages");

export const tryGetPointScoresAverages = (client: LibrusClient, school: School<"subjects">) =>
  averages(client, school, "/PointGrades/Averages");
