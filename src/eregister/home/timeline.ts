import type { DateTime } from "luxon";
import { timeOf } from "../data/dates";
import type { PlannedLesson } from "../data/lessons";

export interface TimelineLesson extends PlannedLesson {
  /** "09:50-10:35", or empty if the school has no hours for it. */
  time: string;
}

export interface Timeline {
  current?: TimelineLesson & { progress: number; minutesLeft: number };
  next?: TimelineLesson;
  /** Today's lessons after the next one. */
  later: TimelineLesson[];
  /** The next day with lessons, "YYYY-MM-DD". Missing on a free day. */
  nextDay?: string;
  ofNextDay: TimelineLesson[];
}

const minutesOf = (time = "") => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));

const withTime = (lesson: PlannedLesson) => ({
  lesson: { ...lesson, time: timeOf(lesson.hours) },
  from: minutesOf(lesson.hours?.From),
  to: minutesOf(lesson.hours?.To),
});

/** The next day with lessons. */
export const dayAfter = (plan: readonly PlannedLesson[], today: string): string | undefined =>
  plan
    .map(({ date }) => date)
    .filter((day) => day > today)
    .sort()[0];

/** The current and the next lessons at this time. */
export function timelineOf(plan: readonly PlannedLesson[], now: DateTime): Timeline {
  const today = now.toFormat("yyyy-MM-dd");
  const minute = now.hour * 60 + now.minute;
  const on = (day: string | undefined) =>
    plan
      .filter(({ date }) => date === day)
      .sort((one, other) => one.lessonNo - other.lessonNo)
      .map(withTime);

  const lessons = on(today);
  if (lessons.length === 0) return { later: [], ofNextDay: [] };
  const first = lessons.findIndex(({ to }) => to > minute);
  const ahead = first < 0 ? [] : lessons.slice(first);
  const running = ahead[0] && ahead[0].from < minute ? ahead.shift() : undefined;
  // Groups of a class may have different lessons at the same time. Only the first one shows.
  const [next, ...later] = ahead
    .filter(({ lesson }, place) => ahead[place + 1]?.lesson.lessonNo !== lesson.lessonNo)
    .map(({ lesson }) => lesson);
  const nextDay = dayAfter(plan, today);
  return {
    current: running && {
      ...running.lesson,
      progress: (minute - running.from) / (running.to - running.from),
      minutesLeft: running.to - minute,
    },
    next,
    later,
    nextDay,
    ofNextDay: on(nextDay).map(({ lesson }) => lesson),
  };
}
