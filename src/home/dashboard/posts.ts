import { DateTime } from "luxon";

/** Announcements, news and events, as far as the dashboard shows them. Texts may have a translation beside them. */
export interface Post {
  id: number;
  title: string;
  image?: string;
  /** 2024-05-10 14:30 */
  publication_date?: string;
}

export interface Category {
  id: number;
  /** In Polish. */
  name: string;
  contents?: Post[];
}

export interface Event extends Post {
  /** 10.05.2024 19:00, or a span of two such times. */
  date_label: string;
  /** Unix seconds. */
  event_start_date: number;
}

export interface Banner {
  /** Some banners lead nowhere. */
  url?: string | null;
  /** A path on the city's web site. */
  image: string;
}

/** The events of today and later. Those without a day are left out. */
export function upcoming(events: Event[]): Event[] {
  const today = DateTime.now().startOf("day");
  return events.filter(
    ({ date_label }) => date_label && DateTime.fromFormat(date_label.slice(0, 10), "dd.MM.yyyy") >= today,
  );
}

/** The time at which an event begins, on its first day. */
export const beginning = ({ date_label }: Event) => /\d+:\d\d/.exec(date_label)?.[0] ?? "";
