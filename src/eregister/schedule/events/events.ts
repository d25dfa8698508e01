import { compareTexts } from "@/services/values";
import { daysLater } from "@/ui/calendar";
import type { Event, Kind, Month } from "./calendar";

/** An event with its place in the day. */
export interface DayEvent {
  kind: Kind;
  event: Event;
  isWholeDay: boolean;
  /** "18:00", if it is known. */
  time?: string;
}

/** What the card of an event takes. */
export interface EventProps {
  event: Event;
  /** Translates a text of the school. */
  translated: (text: string) => string;
}

/** The order of events at the same time. */
const kinds: Kind[] = [
  "SchoolFreeDays",
  "TeacherFreeDays",
  "ClassFreeDays",
  "HomeWorks",
  "Substitutions",
  "ParentTeacherConferences",
];

const isOn = (day: string, { Date: date, DateFrom = "", DateTo }: Event): boolean =>
  date ? date.startsWith(day) : DateFrom.slice(0, 10) <= day && day <= (DateTo || DateFrom).slice(0, 10);

/** "08:00:00" as "08:00"; `undefined` if it isn't a time. */
export const clock = (time = "") => /^\d\d:\d\d/.exec(time)?.[0];

/** "08:00 - 08:45", as far as the times are known. */
export const between = (...times: (string | undefined)[]) =>
  times
    .map((time) => clock(time))
    .filter(Boolean)
    .join(" - ");

/** The lessons for which a teacher or a class is away. Some schools begin the day with lesson 0. */
export const lessonsOf = ({ LessonNoFrom: from, LessonNoTo: to }: Event) =>
  from || to ? { from: from ?? to, to: to || from } : undefined;

/** When the lesson with this number begins. */
type BeginOf = (lesson: number | undefined) => string | undefined;

const timeOf = (event: Event, beginOf: BeginOf) =>
  clock(event.TimeFrom || event.Time || beginOf(lessonsOf(event)?.from ?? event.LessonNo));

/** The events of a day: first those that last all day, then those without a known time, then the others by time. */
export function eventsOn(month: Month, day: string, beginOf: BeginOf): DayEvent[] {
  const events = kinds.flatMap((kind) =>
    month[kind]
      .filter((event) => isOn(day, event))
      .map((event) => {
        const isWholeDay = Boolean(event.DateFrom) && !lessonsOf(event);
        return { kind, event, isWholeDay, time: isWholeDay ? undefined : timeOf(event, beginOf) };
      }),
  );
  const place = ({ isWholeDay, time }: DayEvent) => (isWholeDay ? "" : (time ?? "-"));
  return events.sort((one, other) => compareTexts(place(one), place(other)));
}

/** The days with events, in the month that begins on this day. */
export const daysWithEvents = (month: Month, firstDay: string): string[] =>
  Array.from({ length: 31 }, (_, days) => daysLater(firstDay, days))
    .filter((day) => day.slice(0, 7) === firstDay.slice(0, 7))
    .filter((day) => kinds.some((kind) => month[kind].some((event) => isOn(day, event))));
