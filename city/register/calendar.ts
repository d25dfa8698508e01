/*
 * Builds the school calendar from lists of events whose days are counted from today. The month
 * view gives the ids and addresses in each list, and a route per list gives a single entry.
 * Nothing is stored: both build the list anew, so an entry must get the same `Id` every time for
 * its address to lead to it.
 */
import { Hono } from "hono";
import { DateTime } from "luxon";
import type { SchoolData } from "../data/schools";
import { changesOf } from "./changes";
import { type AccountOf, day, ids, lessonHours, moment, teacherOf, to } from "./school";

/**
 * An entry has either one `Date` or both ends, even if these are the same day; `daysOf` tells the
 * two apart by the presence of `Date`.
 */
type Entry = { Id: number } & ({ Date: string } | { DateFrom: string; DateTo: string });

/** Holidays from the end of a month into the next one, far enough away that there are lessons now. */
function holidays() {
  // Adding twelve days before taking the month's end puts the start at least ten days ahead. On 10
  // March the end is 31 March, and the holidays run from 29 March to 10 April; on 20 March it is
  // already 30 April, and they run from 28 April to 10 May.
  const end = DateTime.now().plus({ days: 12 }).endOf("month");
  return {
    DateFrom: end.minus({ days: 2 }).toFormat("yyyy-MM-dd"),
    DateTo: end.plus({ days: 10 }).toFormat("yyyy-MM-dd"),
  };
}

const during = (lesson: number) => {
  const { From = "", To = "" } = lessonHours()[lesson] ?? {};
  return { TimeFrom: `${From}:00`, TimeTo: `${To}:00` };
};

/** Each list of the calendar, with the name of an entry. */
const lists: Record<string, { name: string; entries: (school: SchoolData) => Entry[] }> = {
  SchoolFreeDays: {
    name: "SchoolFreeDay",
    entries: () => [{ Id: 1, Name: "ferie zimowe", ...holidays() }],
  },
  TeacherFreeDays: {
    name: "TeacherFreeDay",
    entries: (school) => [
      {
        Id: 1,
        Name: "szkolenie",
        DateFrom: day(1),
        DateTo: day(1),
        LessonNoFrom: 1,
        LessonNoTo: 2,
        Teacher: teacherOf(school, 1),
      },
      { Id: 2, Name: "urlop", DateFrom: day(6), DateTo: day(7), Teacher: teacherOf(school, 3) },
    ],
  },
  ClassFreeDays: {
    name: "ClassFreeDay",
    entries: () => [
      {
        Id: 1,
        Name: "wyjście do teatru",
        DateFrom: day(5),
        DateTo: day(5),
        LessonNoFrom: 2,
        LessonNoTo: 5,
        Class: to(ids.ownClass),
        Type: to(2),
      },
    ],
  },
  HomeWorks: {
    name: "HomeWork",
    entries: (school) => [
      {
        Id: 1,
        Date: day(0),
        ...during(2),
        Category: to(2),
        Subject: to(ids.subject(2)),
        Classroom: { Name: "21" },
        CreatedBy: teacherOf(school, 2),
        Content: "Słówka z działu piątego: podróże.",
        AddDate: moment(-5),
      },
      {
        Id: 2,
        Date: day(3),
        ...during(1),
        Category: to(1),
        Subject: to(ids.subject(0)),
        CreatedBy: teacherOf(school, 0),
        Content: "Układy równań. Można mieć kalkulator.",
        AddDate: moment(-8),
        onlineLessonUrl: { url: "https://www.morvik.example/powtorka", text: "Powtórka online" },
      },
    ],
  },
  Substitutions: {
    name: "Substitution",
    // The ids come from the place in the plan of changes, so they hold even if another day has no
    // lesson to change. A replaced lesson has neither flag set.
    entries: (school) =>
      changesOf(school).map(({ Id, date, lesson, place, kind }) => ({
        Id,
        Date: date,
        LessonNo: lesson,
        Subject: to(ids.subject(place)),
        Teacher: teacherOf(school, place),
        IsCancelled: kind === "cancelled",
        IsShifted: kind === "shifted",
      })),
  },
  ParentTeacherConferences: {
    name: "ParentTeacherConference",
    entries: (school) => [
      {
        Id: 1,
        Date: day(0),
        Time: "18:00:00",
        Name: "zebranie z wychowawcą",
        Topic: "Wyniki semestru i plan wycieczki",
        Class: to(ids.ownClass),
        Teacher: teacherOf(school, 0),
        Room: "aula",
      },
      { Id: 2, Date: day(8), Name: "konsultacje", Topic: "Każdy nauczyciel w swojej sali", Room: "-" },
    ],
  },
};

const daysOf = (entry: Entry): [from: string, to: string] =>
  "Date" in entry ? [entry.Date, entry.Date] : [entry.DateFrom, entry.DateTo];

/** The school calendar by month. A month only lists ids; each entry is requested separately. */
export function calendar(accountOf: AccountOf) {
  const api = new Hono();
  api.get("/Calendars", (c) => {
    // Called for its exception: without a valid token `accountOf` ends the request with 401.
    accountOf(c);
    return c.json({ Calendars: [to(1)] });
  });
  api.get("/Calendars/1", (c) => {
    const { school } = accountOf(c);
    const { year, month } = c.req.query();
    // The leading zeros of `yyyy-MM` let months be compared as text.
    const asked = DateTime.local(Number(year), Number(month)).toFormat("yyyy-MM");
    // An entry is listed in each month it touches: holidays from 29 March to 10 April appear in
    // both March and April.
    const Calendar = Object.entries(lists).map(([list, { entries }]) => [
      list,
      entries(school)
        .filter((entry) => daysOf(entry)[0].slice(0, 7) <= asked && asked <= daysOf(entry)[1].slice(0, 7))
        .map(({ Id }) => ({ Id, Url: `/${list}/${Id}` })),
    ]);
    return c.json({ Calendar: Object.fromEntries(Calendar) });
  });
  // An address from the month view such as `/HomeWorks/2` is answered here under the singular
  // name, `HomeWork`. For an unknown id `entry` is undefined and JSON drops the key, which leaves
  // an empty object.
  for (const [list, { name, entries }] of Object.entries(lists))
    api.get(`/${list}/:id{\\d+}`, (c) => {
      const entry = entries(accountOf(c).school).find(({ Id }) => Id === Number(c.req.param("id")));
      return c.json({ [name]: entry });
    });
  return api;
}
