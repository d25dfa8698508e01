import { expect, test } from "vitest";
import type { Grade } from "../pupil";
import { bySubject, colorOf, countsOf, resultLabel } from "./grades";

const grade = (Grade: string, more: object = {}) => ({ Grade, Semester: 1, ...more }) as Grade;

test("only grades from 1 to 6 are counted, with or without signs around them", () => {
  const grades = ["6", "5+", "-5", "4,5", "3/10", "bz", "T", "0", "12/20"].map((text) => grade(text));
  const counts = countsOf([...grades, grade("6", { IsFinal: true })]);
  expect(counts?.map(({ count }) => count)).toEqual([1, 2, 1, 1, 0, 0]);
  expect(countsOf([grade("T")])).toBeUndefined();
});

test.each([
  ["5-", {}, "rgba(43, 119, 207, 1)"],
  ["2.5", {}, "rgba(101, 101, 101, 1)"],
  ["3/10", {}, "rgba(1, 155, 137, 1)"],
  ["2", { GradeColor: "#808022" }, "#808022"],
  ["5", { IsSemester: true }, "rgba(0, 0, 0, 0.66)"],
])("a %s %j is %s", (text, more, color) => expect(colorOf(grade(text, more))).toBe(color));

test("a final grade and a proposed one have different labels", () => {
  const flags = ["IsSemester", "IsSemesterProposition", "IsFinal", "IsFinalProposition"];
  expect(flags.map((flag) => resultLabel(grade("5", { [flag]: true })))).toEqual([
    "avg_yearly_score",
    "est_avg_yearly_score",
    "yearly_score",
    "est_final",
  ]);
});

test("grades of a substitute lesson belong to the subject, and the newest semester comes first", () => {
  const of = (Name: string, Semester: number) => grade("5", { Subject: { Id: 1, Name }, Semester });
  const subjects = bySubject([
    of("Chemia - zastępstwo", 2),
    of("Fizyka", 1),
    of("Chemia", 1),
    of("Chemia", 2),
  ]);
  expect(
    subjects.map(({ name, semesters }) => [
      name,
      ...semesters.map(({ num, grades }) => `${num}: ${grades.length}`),
    ]),
  ).toEqual([
    ["Chemia", "2: 2", "1: 1"],
    ["Fizyka", "1: 1"],
  ]);
});
