import { expect, test } from "vitest";
import type { Event, Month } from "./calendar";
import { daysWithEvents, eventsOn } from "./events";

const beginOf = (lesson?: number) => (lesson === undefined ? undefined : `0${6 + lesson}:00`);

const monthWith = (events: Partial<Record<keyof Month, Omit<Event, "Id">[]>>) =>
  ({
    SchoolFreeDays: [],
    TeacherFreeDays: [],
    ClassFreeDays: [],
    HomeWorks: [],
    Substitutions: [],
    ParentTeacherConferences: [],
    ...events,
  }) as unknown as Month;

const DAY = "2026-12-22";
const day = { Date: DAY };
const away = { DateFrom: DAY, DateTo: DAY };

test("a day's events: the whole day, those without a time, the others by the clock, also in the evening", () => {
  const month = monthWith({
    SchoolFreeDays: [{ DateFrom: "2026-12-22", DateTo: "2027-01-01", Name: "winter" }],
    TeacherFreeDays: [
      { ...away, LessonNoFrom: 3, LessonNoTo: 4, Name: "third lesson" },
      { ...away, LessonNoFrom: 0, LessonNoTo: 4, Name: "lesson 0" },
      { ...away, Name: "teacher" },
    ],
    HomeWorks: [
      { ...day, TimeFrom: "09:00:00", Name: "test" },
      { Date: "2026-12-23", TimeFrom: "08:00", Name: "tomorrow" },
    ],
    Substitutions: [{ ...day, LessonNo: 1, Name: "first lesson" }],
    ParentTeacherConferences: [
      { ...day, Time: "18:00:00", Name: "evening" },
      { ...day, Time: "-", Name: "some time" },
    ],
  });
  expect(eventsOn(month, DAY, beginOf).map(({ event }) => event.Name)).toEqual([
    "winter",
    "teacher",
    "some time",
    "lesson 0",
    "first lesson",
    "third lesson",
    "test",
    "evening",
  ]);
});

test("free days go on over the end of a month; without an end they last a day", () => {
  const month = monthWith({
    SchoolFreeDays: [{ DateFrom: "2026-12-30", DateTo: "2027-01-02" }],
    ClassFreeDays: [{ DateFrom: "2027-01-29" }],
  });
  expect(daysWithEvents(month, "2026-12-01")).toEqual(["2026-12-30", "2026-12-31"]);
  expect(daysWithEvents(month, "2027-01-01")).toEqual(["2027-01-01", "2027-01-02", "2027-01-29"]);
});
