/*
 * Shows a pupil's absences and takes justifications for them. `missedBy` lays a fixed plan over
 * the timetable, counted back from today, and `of` keeps a pupil's justifications in memory,
 * beginning with those from `earlier`. A new justification joins that list and its status follows
 * from its age, so a later request for attendances shows the absence as excused without any
 * further step.
 */
import { Hono } from "hono";
import type { RegisterAccount } from "../data/schools";
import { weekdayOf } from "./changes";
import { type AccountOf, day, ids, taughtOn, to } from "./school";

const [ABSENT, LATE, EXCUSED, RELEASED] = [1, 2, 3, 4] as const;
const types = [
  { Id: ABSENT, Name: "Nieobecność" },
  { Id: LATE, Name: "Spóźnienie" },
  { Id: EXCUSED, Name: "Nieobecność uspr." },
  { Id: RELEASED, Name: "Zwolnienie" },
  { Id: 100, Name: "Obecność" },
];

/** The lessons that the pupil missed, as days ago, the place among the day's lessons, and the kind. */
const missed: [ago: number, lesson: number, type: number, comment?: string][] = [
  [1, 0, ABSENT],
  [1, 1, ABSENT],
  [1, 2, LATE, "Autobus się spóźnił."],
  [6, 0, LATE],
  [9, 2, EXCUSED],
  [13, 0, ABSENT],
  [20, 1, RELEASED, "Zawody pływackie"],
  [34, 0, EXCUSED],
  [34, 1, EXCUSED],
  [34, 2, EXCUSED],
];

/**
 * The id comes from the place in `missed`, not in the result, so it stays the same when a day
 * without such a lesson is left out. The fourth entry has id 503 whether or not the first three
 * remain.
 */
const missedBy = ({ school }: RegisterAccount) =>
  missed.flatMap(([ago, index, type, comment], place) => {
    const date = day(-ago);
    const taught = taughtOn(school, weekdayOf(date))[index];
    return taught ? [{ id: 500 + place, date, type, comment, ...taught }] : [];
  });

/** A parent's justification for lessons of one day. */
interface Justification {
  date: string;
  lessons: number[];
  text: string;
  sentAt: number;
  status?: "accept" | "reject";
}

/** The time after which the teacher accepts a justification, in milliseconds. */
const READ_AFTER = 60_000;

/**
 * A status of its own wins; otherwise the age decides at each reading, with no timer. After 59,999
 * ms the answer is still `send`, at 60,000 it is `accept`.
 */
const statusOf = ({ status, sentAt }: Justification) =>
  status ?? (Date.now() - sentAt < READ_AFTER ? "send" : "accept");

function earlier(account: RegisterAccount): Justification[] {
  const about = (ago: number, text: string, status: "accept" | "reject") => {
    const lessons = missedBy(account).filter(({ date }) => date === day(-ago));
    return { date: day(-ago), lessons: lessons.map(({ lesson }) => lesson), text, status, sentAt: 0 };
  };
  return [
    about(34, "Przeziębienie, dzień w łóżku pod opieką babci.", "accept"),
    about(13, "Zaspaliśmy po powrocie z długiej podróży.", "reject"),
    about(9, "Wizyta u ortodonty, potem od razu na lekcje.", "accept"),
  ];
}

/** Absences and their justifications. */
export function attendance(accountOf: AccountOf) {
  const api = new Hono();
  /** By pupil, so that all accounts of a family see the same. */
  const justifications = new Map<number, Justification[]>();
  const of = (account: RegisterAccount) => {
    // The stored array itself is returned, so a `push` by the caller is kept.
    const all = justifications.get(account.UserId) ?? earlier(account);
    justifications.set(account.UserId, all);
    return all;
  };

  api.get("/Attendances/Types", (c) => c.json({ Types: types }));
  api.get("/Attendances", (c) => {
    const account = accountOf(c);
    const accepted = of(account).filter((one) => statusOf(one) === "accept");
    // Both the day and the lesson number must match. A late arrival keeps its type even then, and
    // a rejected or waiting justification changes nothing.
    const isExcused = (day: string, lesson: number) =>
      accepted.some(({ date, lessons }) => date === day && lessons.includes(lesson));
    const Attendances = missedBy(account).map(({ id, date, type, comment, lesson, place }) => ({
      Id: id,
      Date: date,
      LessonNo: lesson,
      Type: to(type === ABSENT && isExcused(date, lesson) ? EXCUSED : type),
      Lesson: to(ids.lesson(place)),
      Comment: comment,
    }));
    return c.json({ Attendances });
  });

  api.get("/Justifications", (c) => {
    const data = of(accountOf(c)).map((one) => ({
      dateFrom: one.date,
      dateTo: one.date,
      lessons: one.lessons.map((number) => ({ number })),
      messageFromParent: one.text,
      justificationStatus: statusOf(one),
    }));
    return c.json({ data });
  });
  api.post("/Justifications", async (c) => {
    const account = accountOf(c);
    const { messageFromParent: text, lessons, dateFrom: date, dateTo, sendNotify } = await c.req.json();
    // A justification covers a single day. A text of 19 characters after trimming is too short, 20
    // are enough.
    if (!lessons?.length || date !== dateTo || sendNotify !== false || text?.trim().length < 20)
      throw new Error("That is no justification");
    const refuse = (Message: string) => c.json({ Status: "Error", Message });
    if (account.GroupId !== 5) return refuse("Nieobecność może usprawiedliwić tylko rodzic lub opiekun.");
    // Only waiting ones stand in the way: while lessons 1 and 2 wait, 2 and 3 together are refused
    // but 3 alone passes. Once accepted or rejected, a lesson can be justified again.
    const waiting = of(account).filter((one) => one.date === date && statusOf(one) === "send");
    if (waiting.some((one) => one.lessons.some((lesson) => lessons.includes(lesson))))
      return refuse("Usprawiedliwienie tych lekcji czeka już na wychowawcę.");
    of(account).push({ date, lessons, text, sentAt: Date.now() });
    return c.json({ Status: "OK" });
  });
  return api;
}
