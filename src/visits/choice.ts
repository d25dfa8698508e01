import type { DateTime } from "luxon";
import type { BookedVisit, Matter, Queue, VisitDay } from "@/services/api/children";
import { isYes } from "@/services/values";
import type { Form } from "@/ui/form";

type WithId<Entry> = Entry & { id: string };
export type Point = WithId<{ name: string; address: string }>;

/** What a resident has chosen so far. */
export interface Choice {
  point?: Point;
  queue?: WithId<Queue>;
  matter?: WithId<Matter>;
  day?: DateTime;
  hour?: string;
}

type Step = "intro" | "advice" | "point" | "queue" | "matter" | "service" | "time" | "summary" | "person";

export interface Visit extends Choice {
  way: readonly Step[];
  hasAgreed: boolean;
  /** What the city has booked last, and for which choice. */
  booked?: BookedVisit & { choice: string };
}

export type VisitForm = Form<Visit>;

export const nothingYet: Visit = {
  way: ["intro"],
  point: undefined,
  queue: undefined,
  matter: undefined,
  day: undefined,
  hour: undefined,
  hasAgreed: false,
  booked: undefined,
};

export const forDevelopers: Visit = {
  ...nothingYet,
  way: ["time"],
  point: { id: "2", name: "", address: "" },
  queue: { id: "96", title: "" },
  matter: { id: "101", title: "" },
};

/** This office takes visits on Saturdays too. */
const WITH_SATURDAYS = "2";
export const hasSaturdays = ({ point }: Choice) => point?.id === WITH_SATURDAYS;

export const dayText = (day: DateTime) => day.toFormat("dd.MM.yyyy");

/** Two choices that book the same visit. */
export const visitOf = ({ point, matter, day, hour }: Choice) =>
  [point?.id, matter?.id, day && dayText(day), hour].join(" ");

export type HourState = "free" | "taken" | "unavailable";

/** The hours of a day in their order. */
export function hoursOf({ time_table }: VisitDay, isBlocked: boolean): { hour: string; state: HourState }[] {
  const minutes = (hour: string) => Number(hour.replace(":", ""));
  return Object.entries(time_table ?? {})
    .sort(([one], [other]) => minutes(one) - minutes(other))
    .map(([hour, { is_available, is_disabled }]) => ({
      hour,
      state: isYes(is_disabled) ? "unavailable" : isYes(is_available) && !isBlocked ? "free" : "taken",
    }));
}
