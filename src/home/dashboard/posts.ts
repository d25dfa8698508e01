import { DateTime } from "luxon";
import type { Event } from "@/services/startup-data";

/** The events of today and later, and those that don't say their day. */
export function upcoming(events: Event[]): Event[] {
  const today = DateTime.now().startOf("day");
  return events.filter(
    ({ date_label }) => !(DateTime.fromFormat(date_label.slice(0, 10), "dd.MM.yyyy") < today),
  );
}

/** The time at which an event begins, on its first day. */
export const beginning = ({ date_label }: Event) => /\d+:\d\d/.exec(date_label)?.[0] ?? "";
