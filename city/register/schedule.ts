import { Hono } from "hono";
import { DateTime } from "luxon";
import type { RegisterAccount, SchoolData } from "../data/schools";
import { changesOf, weekdayOf } from "./changes";
import { type AccountOf, day, ids, moment, taughtOn, teacherOf, to } from "./school";

/** The lessons of a week with all changes: for each day a list by lesson number. */
function timetable(school: SchoolData, weekStart = "") {
  const monday = DateTime.fromISO(weekStart);
  if (monday.weekday !== 1) throw new Error(`No week begins on "${weekStart}"`);
  const cancelled = changesOf(school).filter(({ kind }) => kind === "cancelled");
  const slotsOf = (date: string) => {
    const slots: object[][] = Array.from({ length: 9 }, () => []);
    for (const { lesson, place } of taughtOn(school, weekdayOf(date)))
      slots[lesson]?.push({
        LessonNo: String(lesson),
        Subject: { ...to(ids.subject(place)), Name: school.subjects[place]?.name },
        IsCanceled: cancelled.some((one) => one.date === date && one.lesson === lesson),
      });
    return slots;
  };
  const days = Array.from({ length: 7 }, (_, days) => monday.plus({ days }).toFormat("yyyy-MM-dd"));
  return Object.fromEntries(days.map((date) => [date, slotsOf(date)]));
}

const WORKSHEET = "karta pracy - trójkąty i czworokąty.pdf";

const assignments = [
  {
    Topic: "Zadania 4 i 5 ze strony 87",
    Text: "Rozwiąż w zeszycie, z rysunkiem.",
    place: 0,
    set: -3,
    due: 1,
    HomeworkAssigmentFiles: [{ Name: WORKSHEET, Url: "/HomeWorkAssignments/Attachments/1" }],
  },
  {
    Topic: "Rozprawka",
    Text: "Czy warto mieć marzenia? Około 200 słów.\nWskazówki: https://www.morvik.example/rozprawka",
    place: 1,
    set: -6,
    due: 4,
  },
  {
    Topic: "Unit 5: new words",
    Text: "Naucz się słówek z działu piątego.",
    place: 2,
    set: -9,
    due: -2,
    done: -3,
  },
];

const homework = ({ school, UserId }: RegisterAccount) =>
  assignments.map(({ place, set, due, done, ...assignment }, index) => ({
    Id: 600 + index,
    ...assignment,
    Date: day(set),
    DueDate: day(due),
    Lesson: to(ids.lesson(place)),
    Teacher: teacherOf(school, place),
    Category: to(1),
    ...(done && { StudentsMarkedAsDoneDate: { [UserId]: moment(done) } }),
  }));

const EXERCISES = { Name: "Zadania do lekcji o równaniach", Url: "www.morvik.example/zadania" };

/** Topics of lessons: in how many days, the lesson's number, and the subject's place. */
const planned: [ahead: number, lesson: number, place: number, topic: string, links?: object[]][] = [
  [0, 1, 0, "Równania z dwiema niewiadomymi", [EXERCISES]],
  [1, 1, 1, "Przecinek w zdaniu złożonym"],
  [1, 2, 2, "Travelling"],
];
const held: typeof planned = [
  [0, 1, 0, "Układy równań"],
  [-1, 1, 1, "Powtórka przed sprawdzianem"],
  [-1, 2, 3, "Miasta nadmorskie"],
];

const tasks = (school: SchoolData, lessons: typeof planned) =>
  lessons.map(([ahead, LessonNo, place, Topic, PlannedLessonLinks = []], index) => ({
    Id: 700 + index,
    Date: day(ahead),
    LessonNo,
    Topic,
    Lesson: to(ids.lesson(place)),
    AddedBy: teacherOf(school, place),
    PlannedLessonLinks,
  }));

/** Lessons with all changes, their topics and homework. */
export function schedule(accountOf: AccountOf) {
  const api = new Hono();
  api.get("/Timetables", (c) =>
    c.json({ Timetable: timetable(accountOf(c).school, c.req.query("weekStart")) }),
  );
  api.get("/HomeWorkAssignments", (c) => c.json({ HomeWorkAssignments: homework(accountOf(c)) }));
  api.get("/HomeWorkAssignments/Attachments/1", (c) => {
    accountOf(c);
    const DownloadUrl = `${new URL(c.req.url).origin}/viewer?url=${encodeURIComponent(WORKSHEET)}`;
    return c.json({ DownloadUrl });
  });
  api.get("/PlannedLessons", (c) => c.json({ PlannedLessons: tasks(accountOf(c).school, planned) }));
  api.get("/Realizations", (c) => c.json({ Realizations: tasks(accountOf(c).school, held) }));
  return api;
}
