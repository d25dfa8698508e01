import { DateTime } from "luxon";
import { expect, test } from "vitest";
import type { PlannedLesson } from "../data/lessons";
import { timelineOf } from "./timeline";

const lesson = (day: number, lessonNo: number, subject: string, time: string) => {
  const [From, To] = time.split(" - ");
  return { date: `2026-03-0${day}`, lessonNo, subject, hours: { From, To } } as PlannedLesson;
};

/** Not sorted by time, as in the register. */
const plan = [
  lesson(3, 3, "Sztuka", "09:50 - 10:35"),
  lesson(2, 3, "Polski", "09:50 - 10:35"),
  lesson(2, 1, "Matematyka", "08:00 - 08:45"),
  lesson(2, 2, "Angielski A", "08:55 - 09:40"),
  lesson(2, 2, "Angielski B", "08:55 - 09:40"),
  lesson(3, 1, "Historia", "08:00 - 08:45"),
];

test.each<[time: string, current: string | undefined, next: string | undefined, later: string]>([
  ["2026-03-02T07:00", undefined, "Matematyka", "Angielski B Polski"],
  ["2026-03-02T08:00", undefined, "Matematyka", "Angielski B Polski"],
  ["2026-03-02T08:10", "Matematyka", "Angielski B", "Polski"],
  ["2026-03-02T08:45", undefined, "Angielski B", "Polski"],
  ["2026-03-02T09:00", "Angielski A", "Angielski B", "Polski"],
  // Tomorrow's first lesson may have the same number as today's last.
  ["2026-03-02T09:45", undefined, "Polski", ""],
  ["2026-03-02T10:35", undefined, undefined, ""],
])("at %s runs %s, then comes %s", (time, current, next, later) => {
  const timeline = timelineOf(plan, DateTime.fromISO(time));
  expect(timeline.current?.subject).toBe(current);
  expect(timeline.next?.subject).toBe(next);
  expect(timeline.later.map(({ subject }) => subject).join(" ")).toBe(later);
  expect(timeline.ofNextDay.map(({ subject }) => subject)).toEqual(["Historia", "Sztuka"]);
});

test("a running lesson knows how far it is; a free day has no lessons to show", () => {
  expect(timelineOf(plan, DateTime.fromISO("2026-03-02T10:00")).current).toMatchObject({
    time: "09:50-10:35",
    progress: 10 / 45,
    minutesLeft: 35,
  });
  expect(timelineOf(plan, DateTime.fromISO("2026-03-01T10:00"))).toEqual({ later: [], ofNextDay: [] });
});
