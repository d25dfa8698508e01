import { Hono } from "hono";
import { DateTime } from "luxon";
import type { Event } from "@/news/events/event";
import { fullText } from "./data/columns";
import { type Happening, places, programme, events as special } from "./data/events";
import { toDegrees } from "./morvik";
import { asAsked, both } from "./news";
import { picture } from "./pictures";
import type { Loose } from "./sent";

/** Events on a page of a day's list. */
const PAGE = 5;
const FIRST_ID = 88_000;
/** The ids of single events are lower. From here on, each day of the programme has `ROOM` ids. */
const PROGRAMME_ID = 10_000_000;
const ROOM = 100;

type SentEvent = Loose<Event, "lat" | "lng" | "is_free">;

function happening(event: Omit<Happening, "day">, day: DateTime, id: number, origin: string): SentEvent {
  const begins = day.set({ hour: event.hour });
  const ends = begins.plus({ hours: event.lasts });
  const label = (time: DateTime) => time.toFormat("dd.MM.yyyy HH:mm");
  const at = places[event.place];
  const place = at && toDegrees([at[0] * 1000, at[1] * 1000]);
  /** The city sends local times marked as UTC. */
  const onTheClock = (time: DateTime) => time.setZone("utc", { keepLocalTime: true }).toUnixInteger();
  return {
    id,
    ...both("title", event.title),
    ...both("short", event.lead),
    ...both("content", fullText(event.lead)),
    image: `${origin}/www${event.poster ? `/storage/banners/${event.poster}.png` : picture(event.sign, id % 7)}`,
    url: `${origin}/www/wydarzenia/${id}`,
    place: event.place,
    lat: place?.latitude.toFixed(6) ?? null,
    lng: place?.longitude.toFixed(6) ?? null,
    date_label: event.lasts > 24 ? `${label(begins)} - ${label(ends)}` : label(begins),
    event_start_date: onTheClock(begins),
    event_end_date: onTheClock(ends),
    categories: [event.category],
    is_free: event.free ? "1" : "0",
    tickets: "",
    publication_date: day.minus({ days: 20 }).toFormat("yyyy-MM-dd 09:00"),
    author: "Wydział Kultury",
    update_date: "",
  };
}

const today = () => DateTime.now().startOf("day");

/** The events on the dashboard. */
export const announced = (origin: string) =>
  special.map((event, position) =>
    happening(event, today().plus({ days: event.day }), FIRST_ID + position, origin),
  );

const numberOf = (day: DateTime) =>
  Math.round(day.setZone("utc", { keepLocalTime: true }).toSeconds() / 86_400);

function ofProgramme(day: DateTime, origin: string) {
  return programme.flatMap((event, position) =>
    event.days.includes(day.weekday)
      ? happening(event, day, PROGRAMME_ID + numberOf(day) * ROOM + position, origin)
      : [],
  );
}

/** All events of a day, sorted by their start. */
function eventsOn(day: DateTime, origin: string) {
  const span = announced(origin).filter((event) => {
    const [first = "", last = first] = (event.date_label ?? "").split(" - ");
    const date = (label: string) => DateTime.fromFormat(label.slice(0, 10), "dd.MM.yyyy");
    return date(first) <= day && day <= date(last);
  });
  return [...span, ...ofProgramme(day, origin)].toSorted(
    (one, other) => Number(one.event_start_date) - Number(other.event_start_date),
  );
}

export function eventWith(id: string, origin: string): SentEvent | undefined {
  const number = Number(id);
  if (number < PROGRAMME_ID) return announced(origin).find((event) => event.id === number);
  const day = DateTime.fromSeconds(Math.floor((number - PROGRAMME_ID) / ROOM) * 86_400, { zone: "utc" });
  return ofProgramme(day.setZone("local", { keepLocalTime: true }), origin).find(
    (event) => event.id === number,
  );
}

export function events() {
  const api = new Hono();
  api.get("/events/list/:day/:categories/:page", (c) => {
    const day = DateTime.fromFormat(c.req.param("day"), "dd.MM.yyyy");
    const wanted = c.req.param("categories").split(",").map(Number);
    const page = Number(c.req.param("page"));
    const found = eventsOn(day, new URL(c.req.url).origin).filter(({ categories }) =>
      categories?.some((category) => wanted.includes(Number(category))),
    );
    return c.json({
      events: asAsked(found.slice(page * PAGE, (page + 1) * PAGE), c.req.query("langs"), "1"),
    });
  });
  api.get("/contents/events_posts", (c) => {
    const event = eventWith(c.req.query("ids") ?? "", new URL(c.req.url).origin);
    return c.json({ posts: asAsked(event ? [event] : [], c.req.query("langs")) });
  });
  return api;
}
