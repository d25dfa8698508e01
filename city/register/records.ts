/*
 * Answers requests for a pupil's marks, notes, notices and similar lists. A table maps each path
 * to a function of the account, and one loop turns the table into routes. Answers are built anew
 * on each request, with days counted from today. The marks come from one string per subject, split
 * at spaces, from which ids, dates, semester marks and averages are worked out.
 */
import { Hono } from "hono";
import type { RegisterAccount, SchoolData } from "../data/schools";
import { type AccountOf, day, ids, moment, teacherOf, to } from "./school";

/** The second semester began two months ago, whatever the month: there is something to see in both. */
const semesterOf = (ahead: number) => (ahead > -60 ? 2 : 1);

/**
 * `place` is the subject's index and serves for the lesson, the subject and the teacher together.
 * The date and the semester come from the same `ahead`, so they agree: -59 falls in semester 2,
 * -60 in semester 1.
 */
const given = (school: SchoolData, place: number, ahead: number) => ({
  Lesson: to(ids.lesson(place)),
  Subject: to(ids.subject(place)),
  AddedBy: teacherOf(school, place),
  AddDate: moment(ahead),
  Semester: semesterOf(ahead),
});

/**
 * The last mark is the newest, and each one before it is 23 days older; `place` moves every
 * further subject one more day back. Four marks at place 2 lie at -72, -49, -26 and -3 days. The
 * final -1 keeps even the newest mark of the first subject at yesterday.
 */
const marksOf = ({ subjects }: SchoolData) =>
  subjects.flatMap(({ marks }, place) =>
    marks
      .split(" ")
      .map((mark, index, all) => ({ mark, place, index, ahead: (index + 1 - all.length) * 23 - place - 1 })),
  );

function grades(school: SchoolData) {
  // The second mark of the third subject gets 10,000 + 200 + 1 = 10,201. The comment in
  // `/Grades/Comments` points at 10,000, the first mark of the first subject, so the two must
  // change together. Categories go round 1, 2, 3, and the semester marks have 4.
  const marks = marksOf(school).map(({ mark, place, index, ahead }) => ({
    Id: 10_000 + place * 100 + index,
    Grade: mark,
    Category: to(1 + (index % 3)),
    ...given(school, place, ahead),
  }));
  // The semester mark is the first character of the string, so `4+ 5 3` gives 4, and -61 days puts
  // it in the first semester. Ids from 20,000 can't meet those above while there are at most 100
  // subjects with at most 100 marks each.
  const ofSemester = school.subjects.map(({ marks: all }, place) => ({
    Id: 20_000 + place,
    Grade: all.charAt(0),
    Category: to(4),
    IsSemester: true,
    ...given(school, place, -61),
  }));
  return [...marks, ...ofSemester];
}

function averages({ subjects }: SchoolData) {
  // Only the first character counts, so `4+` is 4 and the marks `4+ 5 3` have the mean `4.00`.
  // Dividing by at least 1 gives `0.00` for an empty list instead of NaN; `slice(0, -2)` is empty
  // for a subject with two marks or fewer.
  const mean = (marks: string[]) =>
    (marks.reduce((sum, mark) => sum + Number(mark.charAt(0)), 0) / (marks.length || 1)).toFixed(2);
  return subjects.map(({ marks }, place) => {
    const all = marks.split(" ");
    return {
      Subject: to(ids.subject(place)),
      Semester1: mean(all.slice(0, -2)),
      Semester2: mean(all.slice(-2)),
      FullYear: mean(all),
    };
  });
}

/** A pupil's lists that don't change. */
const answers: Record<string, (account: RegisterAccount) => object> = {
  "/Grades": ({ school }) => ({ Grades: grades(school) }),
  "/Grades/Comments": () => ({
    Comments: [
      { Id: 1, Grade: to(10_000), Text: "Bardzo staranna praca, zabrakło tylko ostatniego zadania." },
    ],
  }),
  "/Grades/Averages": ({ school }) => ({ Averages: averages(school) }),
  "/PointGrades": ({ school }) => ({
    Grades: [{ Id: 30_001, GradeValue: 7.5, Category: to(1), ...given(school, 4, -12) }],
  }),
  "/PointGrades/Comments": () => ({ Comments: [] }),
  "/PointGrades/Averages": () => ({ Averages: [] }),
  "/DescriptiveGrades": () => ({ Grades: [] }),
  "/DescriptiveGrades/Comments": () => ({ Comments: [] }),
  "/DescriptiveTextGrades": () => ({ Grades: [] }),
  "/TextGrades": ({ school }) => ({
    Grades: [
      {
        Id: 31_001,
        Grade: "Czyta płynnie i chętnie zabiera głos. Warto jeszcze popracować nad interpunkcją.",
        Category: to(1),
        ...given(school, 1, -8),
      },
    ],
  }),
  "/Notes": ({ school }) => ({
    Notes: [
      {
        Id: 1,
        Date: day(-30),
        Positive: 0,
        Text: "Nie ma stroju na lekcji.",
        Teacher: teacherOf(school, 7),
        Category: to(2),
      },
      {
        Id: 2,
        Date: day(-4),
        Positive: 1,
        Text: "Pomaga młodszym uczniom w przygotowaniach do szkolnego przedstawienia.",
        Teacher: teacherOf(school, 1),
        Category: to(1),
      },
    ],
  }),
  "/SchoolNotices": ({ school }) => ({
    SchoolNotices: [
      {
        Id: `n${school.className.join("")}1`,
        Subject: "Zebranie z rodzicami",
        Content:
          "<p>Zapraszamy na zebranie z wychowawcami. Początek o <b>18:00</b> w auli, potem rozmowy w klasach.</p>" +
          '<p>Plan szkoły jest na <a href="https://www.morvik.example/szkola">naszej stronie</a>.</p>',
        AddedBy: teacherOf(school, 0),
        StartDate: day(-2),
      },
      {
        Id: `n${school.className.join("")}2`,
        Subject: "Zbiórka karmy dla schroniska",
        Content: "Do końca tygodnia przy sekretariacie stoi kosz.\nPsy i koty dziękują!",
        AddedBy: teacherOf(school, 1),
        StartDate: day(-5),
      },
      {
        Id: `n${school.className.join("")}3`,
        Subject: "Zdjęcia klasowe",
        Content: "Fotograf przyjedzie w przyszłą środę. Prosimy o odświętny strój.",
        AddedBy: teacherOf(school, 2),
        StartDate: day(-11),
      },
    ],
  }),
  "/BehaviourGrades": () => ({ Grades: [{ Id: 1, Semester: 1, GradeType: to(2) }] }),
  "/BehaviourGrades/Points": () => ({
    Grades: [
      { Id: 1, Semester: 1, Value: 8 },
      { Id: 2, Semester: 2, Value: 12 },
    ],
  }),
  "/SchoolFiles": () => ({
    Data: [
      { displayName: "Statut szkoły.pdf", addedOnDate: moment(-90), iconUrl: "/icons/pdf.png" },
      { displayName: "Plan lekcji", addedOnDate: moment(-60), iconUrl: null },
      { displayName: "Lektury na wakacje.epub", addedOnDate: moment(-30), iconUrl: "/icons/epub.png" },
    ],
  }),
  "/SpecialAchievement": () => ({
    data: [
      { idType: 1, date: day(-40), achievement: "II miejsce w miejskim konkursie matematycznym" },
      { idType: 2, date: day(-75), achievement: "Zbiórka książek dla biblioteki dziecięcej" },
    ],
  }),
  "/SpecialAchievement/Types": () => ({
    data: [
      { id: 1, name: "Konkurs przedmiotowy" },
      { id: 2, name: "Wolontariat" },
    ],
  }),
  "/ExamResult/:user": () => ({
    data: [
      { type: "Egzamin próbny z matematyki", result: "78%", date: day(-25), dismiss: 0 },
      {
        type: "Egzamin ósmoklasisty - język polski",
        result: "100%",
        date: day(-400),
        dismiss: 0,
        noCertificate: "OKE-4471/25",
      },
    ],
  }),
};

export function records(accountOf: AccountOf) {
  const api = new Hono();
  // `accountOf` runs before the answer is built, so even lists that ignore the account need a
  // valid token.
  for (const [path, answer] of Object.entries(answers)) api.get(path, (c) => c.json(answer(accountOf(c))));
  return api;
}
