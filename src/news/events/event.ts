import { DateTime } from "luxon";
import type { Translator } from "@/i18n";
import { flag, id, list, number, type Read, record, text } from "@/services/replies";
import { isSameId } from "@/services/values";
import type { LatLng } from "@/ui/map";
import { postFields } from "../articles/post";

export const event = record(
  { id },
  {
    ...postFields,
    /** Unix seconds of the time on the city's clocks, as if that were UTC. */
    event_start_date: number,
    event_end_date: number,
    /** 10.05.2024 19:00, or a span of two such times. */
    date_label: text,
    place: text,
    lat: number,
    lng: number,
    is_free: flag,
    /** Where tickets are sold. */
    tickets: text,
    categories: list(id),
    categories_labels: text,
  },
);
export interface Event extends Read<typeof event> {}

type Texts = Translator<"events">;

const PAST = "archiwalne";

/** One time to another; if they are the same, only one. */
const spanOf = (times: string[]) => [...new Set(times.filter(Boolean))].join(" - ");

/** The time at which an event begins, or from when to when it takes place. */
export function timeOf({ date_label = "" }: Event, t: Texts) {
  const times = date_label.split(" - ").map((part) => part.trim().slice(10).trim());
  const text = spanOf(times);
  return text === PAST ? t.text("archived") : text;
}

/** The day on which it begins, such as 2024-05-10. */
export function firstDayOf({ date_label = "" }: Event) {
  const [, day, month, year] = /^(\d\d)\.(\d\d)\.(\d{4})/.exec(date_label) ?? [];
  return Number(month) >= 1 && Number(month) <= 12 ? `${year}-${month}-${day}` : undefined;
}

const onTheClock = (seconds: number) => DateTime.fromSeconds(seconds, { zone: "utc" });

const DAY = 86_400;

/** 12 Maja 2024 - Niedziela. An event of several days has a second line for the last one. */
export function dateOf({ event_start_date: begins, event_end_date: ends = 0 }: Event, t: Texts) {
  if (!begins) return "";
  const nameOf = (seconds: number) => {
    const day = onTheClock(seconds);
    const month = t("month_names_gen", "common")[day.month - 1];
    return `${day.day} ${month} ${day.year} - ${t("day_names_0c", "common")[day.weekday % 7]}`;
  };
  return ends - begins >= DAY ? `${nameOf(begins)} –\n${nameOf(ends)}` : nameOf(begins);
}

export const hoursOf = ({ event_start_date, event_end_date }: Event) =>
  spanOf(
    [event_start_date, event_end_date].map((seconds) =>
      seconds ? onTheClock(seconds).toFormat("HH:mm") : "",
    ),
  );

/** The event's categories in the app's language, or as the city sends them. */
export function categoriesOf({ categories, categories_labels = "" }: Event, t: Texts) {
  const known = Object.entries(t("categories")).filter(([id]) =>
    categories.some((category) => isSameId(category, id)),
  );
  return known.map(([, name]) => name).join(", ") || categories_labels;
}

/** Undefined without a place: then the city sends 0 or nothing. */
export const locationOf = ({ lat = 0, lng = 0 }: Event): LatLng | undefined =>
  Math.trunc(lat) && lng ? { latitude: lat, longitude: lng } : undefined;
