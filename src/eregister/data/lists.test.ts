import { expect, test, vi } from "vitest";
import type { Reader } from "@/services/replies";
import { today } from "@/ui/calendar";
import { type LibrusClient, NoAnswer } from "../client/client";
import { tryGetAbsences } from "./attendance";
import { tryGetBehaviour } from "./behaviour";
import { tryGetDescriptiveScores, tryGetPointScores, tryGetScores, tryGetTextScores } from "./grades";
import { tryGetLectionPlan, tryGetTasks } from "./lessons";
import { tryGetHomeworks } from "./notes";
import type { School } from "./school";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

/** A school with one lesson, and the register's replies. */
const school = {
  profile: { Id: 1, UserId: 40 },
  lessons: [{ Id: 1, Subject: { Id: 2 }, Teacher: { Id: 3 }, Class: { Id: 4 } }],
  subjects: [{ Id: 2, Name: "Chemia" }],
  users: [{ Id: 3, FirstName: "Ewa" }],
  classes: [{ Id: 4, Number: "3", Symbol: "b" }],
  gradesCategories: [{ Id: 5, Name: "sprawdzian" }],
  pointGradesCategories: [{ Id: 5, ValueTo: 10 }, { Id: 6 }],
  behaviourGradesCategories: [
    { ValueFrom: 2, ValueTo: 3 },
    { ValueFrom: 3, ValueTo: 4, Short: "db" },
  ],
  behaviourGradesTypes: [{ Id: 1, Name: "wzorowe" }],
  units: [{ LessonsRange: { 1: { From: "08:00", To: "08:45" } } }],
} as Partial<School> as School;

const saying = (replies: Record<string, object>) =>
  ({
    get: async (path: string, read: Reader<unknown>) => read(replies[path] ?? {}, []),
  }) as unknown as LibrusClient;

const given = { Lesson: { Id: "1" }, Subject: { Id: 2 }, AddedBy: { Id: 3 }, AddDate: "2026-03-05 10:00:00" };
const grades = (...sent: object[]) => ({
  Grades: sent.map((one, index) => ({ Id: index, ...given, ...one })),
});

test("grades of every kind read as texts", async () => {
  const client = saying({
    "/Grades": grades(
      { Grade: "5+" },
      { Grade: 4 },
      { Grade: "4", Category: { Id: 99 } },
      { Grade: "3", AddedBy: { Id: 99 } },
    ),
    "/Grades/Comments": {
      Comments: [{ Text: "lost" }, { Grade: { Id: "0" }, Text: "Brawo" }, { Grade: { Id: 0 }, Text: "2nd" }],
    },
    "/DescriptiveGrades": grades({ Grade: 2 }, { Grade: 2, Map: "dobrze" }),
    "/PointGrades": grades(
      { GradeValue: 7.5, Category: { Id: 5 } },
      { GradeValue: 0 },
      { GradeValue: 3, Category: { Id: 99 } },
      { GradeValue: 2, Category: { Id: 6 } },
    ),
    "/TextGrades": grades({ Grade: "Czyta płynnie" }),
  });
  expect(await tryGetScores(client, school)).toMatchObject([
    { Grade: "5+", Subject: { Name: "Chemia" }, Category: {}, comment: "Brawo" },
    { Grade: "4" },
  ]);
  const [plain, mapped] = await tryGetDescriptiveScores(client, school);
  expect([plain?.Grade, plain?.GradeColor, mapped?.Grade, mapped?.GradeColor]).toEqual([
    "2",
    "#808022",
    "dobrze",
    undefined,
  ]);
  expect((await tryGetPointScores(client, school)).map(({ Grade }) => Grade)).toEqual(["7.5/10", "3", "2"]);
  expect(await tryGetTextScores(client, school)).toMatchObject([{ Grade: "T", comment: "Czyta płynnie" }]);
});

test("an absence has the latest excuse for its lesson, and whether the pupil was only late", async () => {
  const away = (Id: number, type: number, LessonNo = 1) => ({
    Id,
    Date: "2026-03-05",
    LessonNo,
    Type: { Id: type },
    Lesson: { Id: 1 },
  });
  const excuse = (justificationStatus: string, messageFromParent: string) => ({
    dateFrom: "2026-03-05",
    lessons: [{ number: 1 }],
    justificationStatus,
    messageFromParent,
  });
  const absences = await tryGetAbsences(
    saying({
      "/Attendances": { Attendances: [away(1, 1), away(2, 2), away(3, 100), away(4, 1, 2)] },
      "/Attendances/Types": { Types: [1, 2, 100].map((Id) => ({ Id, Name: `Typ ${Id}` })) },
      "/Justifications": { data: [excuse("accept", "Katar"), excuse("send", "Gorączka")] },
    }),
    school,
  );
  expect(absences).toMatchObject([
    {
      id: 1,
      subject: "Chemia",
      time: "08:00-08:45",
      justifyComment: "Gorączka",
      justifyStatus: "Wysłane",
    },
    { id: 2, justifyStatus: false },
    { id: 4, time: "", justifyStatus: false },
  ]);
  expect(absences.map(({ isLate }) => isLate)).toEqual([false, true, false]);
  // An empty list would say that the pupil was always there.
  await expect(tryGetAbsences(saying({}), school)).rejects.toThrow(NoAnswer);
});

test.each([
  ["two weeks less a day's end", 3, "2026-03-13", ["2026-03-04", "2026-03-11"]],
  ["the last day is the one before", 1, "2026-03-09", ["2026-03-02"]],
  ["no day at all", 1, "2026-03-02", []],
])("a timetable entry becomes its days: %s", async (_what, DayOfTheWeek, DateTo, days) => {
  const entry = { Id: 1, Lesson: { Id: 1 }, DateFrom: "2026-03-02", DateTo, DayOfTheWeek, LessonNo: 1 };
  const undated = { ...entry, DateFrom: null as unknown as string };
  const plan = await tryGetLectionPlan(saying({}), { ...school, timetable: [undated, entry] });
  expect(plan.map(({ date }) => date)).toEqual(days);
});

test.each(["9999-12-31", "0000-00-00", ""])(
  "a timetable entry goes on for a year when it ends at %j",
  async (DateTo) => {
    const entry = { Id: 1, Lesson: { Id: 1 }, DateFrom: today(), DateTo, DayOfTheWeek: 1, LessonNo: 1 };
    const plan = await tryGetLectionPlan(saying({}), { ...school, timetable: [entry] });
    expect([52, 53]).toContain(plan.length);
  },
);

test("a record without a name or other texts still shows", async () => {
  const nameless = {
    ...school,
    subjects: [{ Id: 2, Name: "" }],
    users: [{ Id: 3 }],
    timetable: [
      { Lesson: { Id: 1 }, DateFrom: "2026-03-02", DateTo: "2026-03-09", DayOfTheWeek: 1, LessonNo: 1 },
    ],
    behaviourGradesTypes: [{ Id: 1, Name: "" }],
    units: [{ LessonsRange: { 1: { From: "08:00" } } }],
  } as School;
  const client = saying({
    "/Grades": grades({ Grade: "5" }),
    "/BehaviourGrades": { Grades: [{ Semester: 1, GradeType: { Id: 1 } }] },
    "/BehaviourGrades/Points": { Grades: [] },
    "/PlannedLessons": { PlannedLessons: [{ Id: 1, Date: "2026-03-05", LessonNo: 1 }] },
  });
  expect(await tryGetScores(client, nameless)).toMatchObject([{ Grade: "5", Subject: { Name: "-" } }]);
  expect(await tryGetLectionPlan(client, nameless)).toMatchObject([{ subject: "-", date: "2026-03-02" }]);
  expect(await tryGetBehaviour(client, nameless)).toMatchObject({ periodic: "-" });
  expect(await tryGetTasks(client, nameless)).toMatchObject([{ begin: "08:00" }]);
});

test("average behaviour points at the upper end of a range belong to that range", async () => {
  const points = [3, 4].map((Value) => ({ Semester: 1, Value }));
  const client = saying({
    "/BehaviourGrades": { Grades: [{ Semester: 2, GradeType: { Id: 1 } }] },
    "/BehaviourGrades/Points": { Grades: points },
  });
  expect(await tryGetBehaviour(client, school)).toEqual({
    periodic: "-",
    final: "Wzorowe",
    expectedPeriodic: "4 (DB)",
    expectedFinal: "-",
  });
});

test("a grade for behaviour shows without points, which many schools don't give", async () => {
  const grades = [{ Semester: 1, GradeType: { Id: 1 } }];
  const client = saying({
    "/BehaviourGrades": { Grades: grades },
    "/BehaviourGrades/Points": { errorMessage: "Brak modułu" },
  });
  expect(await tryGetBehaviour(client, school)).toMatchObject({ periodic: "Wzorowe" });
  expect(await tryGetBehaviour(saying({ "/BehaviourGrades": { Grades: [] } }), school)).toEqual([]);
});

test("homework without a due date is left out, and a refusal keeps its reason", async () => {
  const done = { StudentsMarkedAsDoneDate: { 40: "2024-03-05 18:20:11" } };
  const client = saying({
    "/HomeWorkAssignments": { HomeWorkAssignments: [{ Id: 1, DueDate: "2024-03-06", ...done }, { Id: 2 }] },
  });
  expect(await tryGetHomeworks(client, school)).toMatchObject([
    { id: 1, subject: "-", completedAt: "2024-03-05" },
  ]);
  const refusing = saying({ "/HomeWorkAssignments": { errorMessage: "Brak modułu" } });
  expect(await tryGetHomeworks(refusing, school)).toEqual({ errorMessage: "Brak modułu" });
});
