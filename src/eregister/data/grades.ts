import { flag, from, id, list, number, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import type { LibrusClient } from "../client/client";
import { type InLesson, lessonOf } from "./lesson";
import {
  type GradeCategory,
  getById,
  NAMELESS,
  type Named,
  type Person,
  reference,
  resolve,
} from "./records";
import type { School, SchoolList } from "./school";

const sentGrade = record(
  {
    Id: id,
    /** "YYYY-MM-DD HH:mm:ss" */
    AddDate: text,
  },
  {
    Lesson: reference,
    Subject: reference,
    Category: reference,
    Skill: reference,
    AddedBy: reference,
    Grade: text,
    GradeValue: number,
    RealGradeValue: number,
    Map: text,
    Semester: number,
    IsSemester: flag,
    IsSemesterProposition: flag,
    IsFinal: flag,
    IsFinalProposition: flag,
    Phrase: text,
  },
);
interface Sent extends Read<typeof sentGrade> {}

/** What a grade gets from elsewhere. Which field has it depends on the kind of grade. */
interface Own {
  Grade: string;
  /** The teacher's comment. */
  comment?: string;
  /** Only descriptive grades have one. */
  GradeColor?: string;
}

/** A grade with the records that it refers to. */
export interface Grade extends Omit<Sent, "Subject" | "Category" | "AddedBy" | "Grade">, Own {
  Subject: Named;
  Teacher: Partial<Person> | false;
  /** Empty if the grade has none; false if the school's list lacks it. */
  Category: Partial<GradeCategory> | false;
  AddedBy: Partial<Person>;
}

/** An average as it is shown. The register sends 0 if there is none. */
const mean = from(text, (value) => (Number(value) === 0 ? undefined : value));
const sentAverage = record({ Subject: reference }, { Semester1: mean, Semester2: mean, FullYear: mean });

/** The averages of a subject, by semester. */
export interface Average extends Omit<Read<typeof sentAverage>, "Subject"> {
  subject: Id;
}

const comment = record({ Grade: reference }, { Text: text });

type ForGrades<More extends SchoolList = never> = School<InLesson | "gradesCategories" | More>;

async function sentGrades(client: LibrusClient, kind: string): Promise<Sent[]> {
  const { Grades } = await client.get(`/${kind}`, record({}, { Grades: list(sentGrade) }));
  return Grades;
}

/** The grades, each with its comment. Without an answer, they show without comments. */
async function commentedGrades(client: LibrusClient, kind: string) {
  const asked = client.get(`/${kind}/Comments`, record({}, { Comments: list(comment) }));
  const [grades, reply] = await Promise.all([sentGrades(client, kind), asked.catch(() => undefined)]);
  return grades.map((sent) => {
    const found = getById(reply?.Comments, sent.Id, ({ Grade }) => Grade.Id);
    return { sent, comment: found ? found.Text : undefined };
  });
}

/** The grade in a list; an empty list if it can't be shown, since it has no value, or its subject or teacher is unknown. */
function expand(
  sent: Sent,
  school: ForGrades,
  { category, ...own }: Partial<Own> & { category?: GradeCategory | false },
): Grade[] {
  const { Grade } = own;
  const { subject, teacher } = lessonOf(school, sent.Lesson);
  const AddedBy = resolve(school.users, sent.AddedBy);
  if (!Grade || !sent.Subject || !subject || !AddedBy) return [];
  const Category = category || resolve(school.gradesCategories, sent.Category);
  const Subject = { ...subject, Name: subject.Name || NAMELESS };
  return [{ ...sent, ...own, Grade, Subject, Teacher: teacher, Category, AddedBy }];
}

export async function tryGetScores(client: LibrusClient, school: ForGrades): Promise<Grade[]> {
  const grades = await commentedGrades(client, "Grades");
  return grades
    .flatMap(({ sent, comment }) => expand(sent, school, { Grade: sent.Grade, comment }))
    .filter(({ Category }) => Category);
}

const descriptiveColors: Record<number, string> = { 1: "#bb2222", 2: "#808022", 3: "#228822" };

export async function tryGetDescriptiveScores(
  client: LibrusClient,
  school: ForGrades<"descriptiveGradesSkills">,
): Promise<Grade[]> {
  const grades = await commentedGrades(client, "DescriptiveGrades");
  return grades.flatMap(({ sent, comment }) =>
    expand(sent, school, {
      Grade: sent.Map || (sent.RealGradeValue ? String(sent.RealGradeValue) : sent.Grade),
      GradeColor: sent.Map ? undefined : descriptiveColors[Number.parseInt(sent.Grade ?? "", 10)],
      category: getById(school.descriptiveGradesSkills, sent.Skill?.Id),
      comment,
    }),
  );
}

/** A descriptive grade is a text of any length, so it is shown as a comment. */
const inWords = (sent: Sent, school: ForGrades, category: GradeCategory | false) =>
  expand(sent, school, { Grade: "T", comment: sent.Grade, category });

export async function tryGetDescriptiveTextScores(
  client: LibrusClient,
  school: ForGrades<"descriptiveTextGradesSkills">,
): Promise<Grade[]> {
  const grades = await sentGrades(client, "DescriptiveTextGrades");
  return grades.flatMap((sent) =>
    inWords(sent, school, getById(school.descriptiveTextGradesSkills, sent.Skill?.Id)),
  );
}

export async function tryGetTextScores(
  client: LibrusClient,
  school: ForGrades<"textGradesCategories">,
): Promise<Grade[]> {
  const grades = await sentGrades(client, "TextGrades");
  return grades.flatMap((sent) =>
    inWords(sent, school, getById(school.textGradesCategories, sent.Category?.Id)),
  );
}

export async function tryGetPointScores(
  client: LibrusClient,
  school: ForGrades<"pointGradesCategories">,
): Promise<Grade[]> {
  const grades = await commentedGrades(client, "PointGrades");
  return grades.flatMap(({ sent, comment }) => {
    const category = getById(school.pointGradesCategories, sent.Category?.Id);
    const { ValueTo } = category || {};
    const Grade = sent.GradeValue ? String(sent.GradeValue) : sent.Grade;
    const points = Number.parseFloat(Grade ?? "");
    const isShare = ValueTo !== undefined && !Number.isNaN(points);
    return expand(sent, school, { Grade: isShare ? `${points}/${ValueTo}` : Grade, comment, category });
  });
}

async function averages(client: LibrusClient, path: string): Promise<Average[]> {
  const { Averages } = await client.get(path, record({}, { Averages: list(sentAverage) }));
  return Averages.map(({ Subject, ...average }) => ({ ...average, subject: Subject.Id }));
}

export const tryGetScoresAverages = (client: LibrusClient) => averages(client, "/Grades/Averages");

export const tryGetPointScoresAverages = (client: LibrusClient) => averages(client, "/PointGrades/Averages");
