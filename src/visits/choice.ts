import type { DateTime } from "luxon";
import type { Complete, Form } from "@/ui/form";
import type { BookedVisit, Matter, Point, Queue, VisitDay } from "./records";

/** What has been chosen in the wizard so far. */
export interface Choice {
  point?: Point;
  queue?: Queue;
  matter?: Matter;
  day?: DateTime;
  hour?: string;
}

type Step = "intro" | "advice" | "point" | "queue" | "matter" | "service" | "time" | "summary" | "person";

export interface Visit extends Complete<Choice> {
  way: readonly Step[];
  hasAgreed: boolean;
  /** The last booking, and the choice that it was made for. */
  booked: (BookedVisit & { choice: string }) | undefined;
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

/** The id of an office that is also open for visits on Saturdays. */
const WITH_SATURDAYS = "2";
export const hasSaturdays = ({ point }: Choice) => point?.id === WITH_SATURDAYS;

export const dayText = (day: DateTime) => day.toFormat("dd.MM.yyyy");

/** The same for any two choices that would book the same visit. */
export const visitOf = ({ point, matter, day, hour }: Choice) =>
  [point?.id, matter?.id, day && dayText(day), hour].join(" ");

export type HourState = "free" | "taken" | "unavailable";

/** The hours of a day in order. */
export function hoursOf({ time_table }: VisitDay, isBlocked: boolean): { hour: string; state: HourState }[] {
  const minutes = (hour: string) => Number(hour.replace(":", ""));
  return Object.entries(time_table)
    .sort(([one], [other]) => minutes(one) - minutes(other))
    .map(([hour, { is_available, is_disabled }]) => ({
      hour,
      state: is_disabled ? "unavailable" : is_available && !isBlocked ? "free" : "taken",
    }));
}
