import type { TextKey } from "@/i18n";
import { educationTools } from "@/services/education";
import { type Id, isSameId } from "@/services/values";
import { NAMELESS } from "../data/records";
import type { Grade } from "../pupil";

export interface Semester {
  num?: number;
  grades: Grade[];
}

export interface SubjectGrades {
  name: string;
  /** The id under which its averages are listed. */
  id: Id;
  semesters: Semester[];
}

/** A grade for a semester or a year, or a proposal for one. It is shown with its label, apart from the others. */
export const isResult = (grade: Grade) =>
  Boolean(grade.IsSemester || grade.IsSemesterProposition || grade.IsFinal || grade.IsFinalProposition);

export function resultLabel(grade: Grade): TextKey<"edziennik"> | undefined {
  if (grade.IsSemester) return "avg_yearly_score";
  if (grade.IsSemesterProposition) return "est_avg_yearly_score";
  if (grade.IsFinal) return "yearly_score";
  if (grade.IsFinalProposition) return "est_final";
}

/** Finds the group of an entry, or adds it. */
function groupOf<Group>(groups: Group[], isIt: (group: Group) => boolean, make: () => Group): Group {
  const known = groups.find(isIt);
  if (known) return known;
  const group = make();
  groups.push(group);
  return group;
}

/** The subject with the newest grade comes first, and so does the latest semester. */
export function bySubject(grades: readonly Grade[]): SubjectGrades[] {
  const subjects: SubjectGrades[] = [];
  for (const grade of grades) {
    const { Id: id } = grade.Subject;
    const name = educationTools.filterEducationLectionName(grade.Subject.Name);
    const subject = groupOf(
      subjects,
      // Subjects without a name aren't the same one.
      (one) => one.name === name && (name !== NAMELESS || isSameId(one.id, id)),
      () => ({ name, id, semesters: [] }),
    );
    const semester = groupOf(
      subject.semesters,
      ({ num }) => num === grade.Semester,
      () => ({ num: grade.Semester, grades: [] }),
    );
    semester.grades.push(grade);
  }
  return subjects;
}

const RESULT = "rgba(0, 0, 0, 0.66)";
const OTHER = "rgba(1, 155, 137, 1)";
const colors: Record<number, string> = {
  1: "rgba(201, 75, 75, 1)",
  2: "rgba(171, 78, 12, 1)",
  3: "rgba(101, 101, 101, 1)",
  5: "rgba(43, 119, 207, 1)",
  6: "rgba(86, 130, 29, 1)",
};

/** The colour of a grade's whole number: 5+ counts as 5, 2.5 as 3. Words and points have none. */
export function colorOf(grade: Grade): string {
  if (grade.IsSemester || grade.IsFinal) return RESULT;
  const value = Number(grade.Grade.replace("+", "").replace("-", "") || Number.NaN);
  return grade.GradeColor ?? colors[Math.round(value)] ?? OTHER;
}

/** Colours on which white text can't be read. */
const PALE = [OTHER, "#808022"];

/** The text's colour on a grade's colour. */
export const textColourOf = (grade: Grade) => (PALE.includes(colorOf(grade)) ? "#000000" : "#FFFFFF");

const VALUES = [6, 5, 4, 3, 2, 1] as const;

/** How often the pupil got each grade from 6 to 1; `undefined` without any. */
export function countsOf(grades: readonly Grade[]): { value: number; count: number }[] | undefined {
  const values = grades
    .filter((grade) => !isResult(grade))
    .map(({ Grade }) => Number.parseInt(Grade.replace(/^[+-]+/, ""), 10));
  const counts = VALUES.map((value) => ({ value, count: values.filter((one) => one === value).length }));
  return counts.some(({ count }) => count > 0) ? counts : undefined;
}
