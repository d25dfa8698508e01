import { expect, test } from "vitest";
import type { Reader } from "@/services/replies";
import type { LibrusClient, PlannedLesson } from "../pupil";
import { isCancelled, lessonsOn, mondaysOf, tryGetMonth, withReplacements } from "./timetables";

const lesson = (date: string, lessonNo: number, subject: string) =>
  ({ date, lessonNo, subject }) as PlannedLesson;

test.each([
  ["2026-02-14", ["2026-02-02", "2026-02-09", "2026-02-16", "2026-02-23"]],
  ["2026-08-01", ["2026-07-27", "2026-08-03", "2026-08-10", "2026-08-17", "2026-08-24", "2026-08-31"]],
])("the weeks of %s", (month, mondays) => {
  expect(mondaysOf(month)).toEqual(mondays);
});

test("a lesson is cancelled by day, hour and name, if nothing of it remains; a week that fails to load cancels nothing", async () => {
  const get = async (path: string, read: Reader<unknown>) => {
    if (path.endsWith("2026-03-09")) throw new Error("No answer");
    const chemistry = { LessonNo: "2", Subject: { Name: "CHEMIA" }, IsCanceled: true };
    const moved = [true, false].map((IsCanceled) => ({ LessonNo: 3, Subject: { Name: "WF" }, IsCanceled }));
    const days = path.endsWith("2026-03-02") ? { "2026-03-04": [[], [null], [chemistry], moved] } : [];
    return read({ Timetable: days }, []);
  };
  const timetable = await tryGetMonth({ get } as unknown as LibrusClient, "2026-03-20");
  const lessons: [string, number, string][] = [
    ["2026-03-04", 2, "Chemia"],
    ["2026-03-04", 1, "Chemia"],
    ["2026-03-04", 2, "Fizyka"],
    ["2026-03-04", 3, "WF"],
    ["2026-03-11", 2, "Chemia"],
  ];
  expect(lessons.map((one) => isCancelled(timetable, lesson(...one)))).toEqual([
    true,
    ...Array(4).fill(false),
  ]);
  const silent = { get: () => Promise.reject(new Error("No answer")) } as unknown as LibrusClient;
  await expect(tryGetMonth(silent, "2026-03-20", timetable)).rejects.toThrow();
});

test("of two lessons at the same time the later one in the plan shows", () => {
  const day = "2026-03-04";
  const plan = [
    lesson(day, 3, "Chemia"),
    lesson(day, 1, "Fizyka"),
    lesson(day, 3, "Biologia"),
    lesson("", 2, "WF"),
  ];
  expect(lessonsOn(plan, day).map(({ subject }) => subject)).toEqual(["Fizyka", "Biologia"]);
});

test("another subject replaces a cancelled lesson, unless it is that of another group", () => {
  const day = "2026-03-04";
  const plan = [lesson(day, 1, "Historia"), lesson(day, 2, "Angielski"), lesson(day, 2, "Niemiecki")];
  const entry = (LessonNo: number, Name: string, IsCanceled = false) => ({
    LessonNo,
    Subject: { Name },
    IsCanceled,
  });
  const timetable = {
    [day]: [
      entry(1, "Historia", true),
      entry(1, "Fizyka"),
      entry(2, "Angielski", true),
      entry(2, "Niemiecki"),
    ],
  };
  const subjects = withReplacements(plan, timetable).map(({ subject }) => subject);
  expect(subjects).toEqual(["Fizyka", "Angielski", "Niemiecki"]);
});
