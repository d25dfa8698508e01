import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import type { RegisterAccount, SchoolData, Taught } from "../data/schools";

/** The account of a request. */
export type AccountOf = (c: Context) => RegisterAccount;

export const day = (ahead: number) => DateTime.now().plus({ days: ahead }).toFormat("yyyy-MM-dd");
export const moment = (ahead: number) => `${day(ahead)} 10:15:00`;
/** A reference from one record to another. */
export const to = (Id: number) => ({ Id, Url: `/2.0/${Id}` });

const names = (entries: readonly string[], from = 1) =>
  entries.map((Name, index) => ({ Id: from + index, Name }));

/** The ids of a school's records. A lesson is a subject with its teacher, and has the subject's position. */
export const ids = {
  lesson: (place: number) => 10 + place,
  subject: (place: number) => 100 + place,
  teacher: (school: SchoolData, name: string) => 200 + teachersOf(school).indexOf(name),
  ownClass: 300,
};

export const teachersOf = ({ subjects }: SchoolData) => [...new Set(subjects.map(({ teacher }) => teacher))];

/** Who teaches a subject. */
export const teacherOf = (school: SchoolData, place: number) =>
  to(ids.teacher(school, school.subjects[place]?.teacher ?? ""));

/** The lessons of a weekday, by their number. */
export const taughtOn = ({ subjects }: SchoolData, weekday: number): { lesson: number; place: number }[] =>
  subjects
    .flatMap(({ times }, place) =>
      times
        .split(" ")
        .map((time) => time.split(".").map(Number) as [number, number])
        .filter(([on]) => on === weekday)
        .map(([, lesson]) => ({ lesson, place })),
    )
    .sort((one, other) => one.lesson - other.lesson);

const LESSON = 45;
const STEP = LESSON + 10;
const MIDNIGHT = 24 * 60 - 1;

/** School begins at about 8, but the hours are moved so that a lesson is always running now. */
export function lessonHours(): { From?: string; To?: string }[] {
  const { hour, minute } = DateTime.now();
  const now = hour * 60 + minute;
  const running = Math.min(4, Math.max(1, Math.floor((now - 8 * 60) / STEP) + 1));
  const first = Math.min(Math.max(0, now - 20), MIDNIGHT - LESSON) - (running - 1) * STEP;
  const clock = (minutes: number) =>
    DateTime.fromMillis(Math.min(minutes, MIDNIGHT) * 60_000, { zone: "utc" }).toFormat("HH:mm");
  const hours = Array.from({ length: 8 }, (_, place) => first + place * STEP);
  return [{}, ...hours.map((from) => ({ From: clock(from), To: clock(from + LESSON) }))];
}

/** For a whole school year, which began last autumn. */
function timetable(school: SchoolData) {
  const now = DateTime.now();
  const begin = DateTime.local(now.month >= 9 ? now.year : now.year - 1, 9, 1);
  return school.subjects.flatMap(({ times, room }: Taught, place) =>
    times.split(" ").map((time, index) => {
      const [weekday, lesson] = time.split(".").map(Number);
      return {
        Id: 1000 + place * 10 + index,
        Lesson: to(ids.lesson(place)),
        Classroom: { ...to(400 + place), Symbol: room },
        DateFrom: begin.toFormat("yyyy-MM-dd"),
        // Schools use both forms.
        DateTo: place === 0 ? "9999-12-31" : begin.plus({ months: 12 }).toFormat("yyyy-MM-dd"),
        DayOfTheWeek: weekday,
        LessonNo: lesson,
      };
    }),
  );
}

const people = (school: SchoolData) =>
  teachersOf(school).map((name) => {
    const [FirstName, LastName] = name.split(" ");
    return { Id: ids.teacher(school, name), FirstName, LastName };
  });

/** The records that a pupil's lists refer to, and the pupil's own. */
const answers: Record<string, (school: SchoolData) => object> = {
  "/Lessons": (school) => ({
    Lessons: school.subjects.map(({ teacher }, place) => ({
      Id: ids.lesson(place),
      Subject: to(ids.subject(place)),
      Teacher: to(ids.teacher(school, teacher)),
      Class: to(ids.ownClass),
    })),
  }),
  "/Classes": ({ className: [year, sign] }) => ({ Class: { Id: ids.ownClass, Number: year, Symbol: sign } }),
  "/VirtualClasses": () => ({ VirtualClasses: [] }),
  "/Subjects": ({ subjects }) => ({
    Subjects: subjects.map(({ name }, place) => ({ Id: ids.subject(place), Name: name })),
  }),
  "/Users": (school) => ({ Users: people(school) }),
  "/Units": ({ name }) => ({
    Units: [{ Id: 1, Name: name, LessonsRange: lessonHours(), GradesSettings: {} }],
  }),
  "/TimetableEntries": (school) => ({ TimetableEntries: timetable(school) }),
  "/Classrooms": ({ subjects }) => ({
    Classrooms: subjects.map(({ room }, place) => ({ Id: 400 + place, Symbol: room })),
  }),
  "/Colors": () => ({
    Colors: [
      { Id: 1, Name: "red", RGB: "FF7171" },
      { Id: 2, Name: "blue", RGB: "48B2FF" },
    ],
  }),
  "/Grades/Categories": () => ({
    Categories: [
      { Id: 1, Name: "sprawdzian", Weight: 3, CountToTheAverage: true },
      { Id: 2, Name: "kartkówka", Weight: 2, CountToTheAverage: true },
      { Id: 3, Name: "odpowiedź ustna", Weight: 1, CountToTheAverage: true },
      { Id: 4, Name: "ocena śródroczna", Weight: 0, CountToTheAverage: false },
    ],
  }),
  "/DescriptiveGrades/Skills": () => ({ Skills: names(["Czytanie ze zrozumieniem"]) }),
  "/DescriptiveTextGrades/Skills": () => ({ Skills: names(["Praca w grupie"]) }),
  "/PointGrades/Categories": () => ({ Categories: [{ Id: 1, Name: "projekt", ValueTo: 10, Weight: 1 }] }),
  "/TextGrades/Categories": () => ({ Categories: names(["Informacja zwrotna"]) }),
  "/BehaviourGrades/Points/Categories": () => ({
    Categories: [
      { Id: 1, ValueFrom: 0, ValueTo: 5, Short: "pop" },
      { Id: 2, ValueFrom: 5, ValueTo: 10, Short: "db" },
      { Id: 3, ValueFrom: 10, ValueTo: 50, Short: "wz" },
    ],
  }),
  "/BehaviourGrades/Types": () => ({ Types: names(["wzorowe", "bardzo dobre", "dobre"]) }),
  "/HomeWorks/Categories": () => ({
    Categories: [
      { Id: 1, Name: "sprawdzian", Color: to(1) },
      { Id: 2, Name: "kartkówka", Color: to(2) },
      { Id: 3, Name: "wycieczka", Color: to(2) },
    ],
  }),
  "/HomeWorkAssignments/Categories": () => ({ Categories: names(["ćwiczenia", "projekt"]) }),
  "/Notes/Categories": () => ({
    Categories: [
      { Id: 1, CategoryName: "Zaangażowanie" },
      { Id: 2, CategoryName: "Przygotowanie do lekcji" },
    ],
  }),
  "/ClassFreeDays/Types": () => ({ Types: names(["wycieczka", "wyjście do teatru"]) }),
};

export function school(accountOf: AccountOf) {
  const api = new Hono();
  api.get("/Me", (c: Context) => {
    const { Id, UserId, GroupId, holder, pupil } = accountOf(c);
    const named = ([FirstName, LastName]: [string, string]) => ({ FirstName, LastName });
    return c.json({
      Me: { Account: { Id, UserId, GroupId, ...named(holder) }, ...(pupil && { User: named(pupil) }) },
    });
  });
  for (const [path, answer] of Object.entries(answers))
    api.get(path, (c) => c.json(answer(accountOf(c).school)));
  return api;
}
