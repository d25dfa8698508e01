import { Hono } from "hono";
import { DateTime } from "luxon";
import type { Banner, Category, Event, Post } from "@/home/dashboard/posts";
import { eventCategories, events, type Happening } from "./data/events";
import { announcements, type Both, news } from "./data/news";
import * as texts from "./data/texts";
import { picture } from "./pictures";
import type { Sent } from "./sent";

/** The category in which the app opens announcements. */
const ANNOUNCEMENTS = 7205;
/** How many posts of each category stand in the start-up data. */
const NEWEST = 5;

const dayAndTime = "yyyy-MM-dd HH:mm";

const withLanguages = (field: string, { pl, ua }: { pl: object; ua: object }) => ({
  [field]: pl,
  [`${field}_ua`]: ua,
});

const both = <Field extends string>(field: Field, [pl, ua]: Both) =>
  ({ [field]: pl, [`${field}_ua`]: ua }) as Record<Field | `${Field}_ua`, string>;

/** An editor publishes something in each category every few days, always in the morning. */
function storyDate(position: number, category: number) {
  return DateTime.now()
    .startOf("day")
    .minus({ days: position * 3 + category })
    .set({ hour: 7 + category, minute: 15 * (position % 4) });
}

/** What the city has to say: the start-up data, and the texts that change rarely. */
export class Contents {
  /** An editor who changes a text raises its number. */
  readonly versions = { texts: 3, agreements: 5 };
  /** Pictures with a link that lead to what the city wants to be seen this week. */
  readonly banners = [
    { page: "Karta Mieszkańca", url: "/www/karta", image: "/storage/banners/card.png" },
    { page: "Budżet obywatelski", url: "/www/budzet", image: "/storage/banners/budget.png" },
    { page: "Segregacja odpadów", url: "/www/odpady", image: "/storage/banners/waste.png" },
  ];

  /** The news of a category, the newest first. `origin` is where the city's pictures are. */
  stories(categoryId: number, origin: string): Sent<Post>[] {
    const index = news.findIndex(({ id }) => id === categoryId);
    return (news[index]?.stories ?? []).map((story, position) => {
      const published = storyDate(position, index);
      return {
        id: categoryId * 10 + position,
        ...both("title", story.title),
        ...both("short", story.lead),
        image: `${origin}/www${picture(story.sign, index * 10 + position)}`,
        publication_date: published.toFormat(dayAndTime),
        publication_date_ts: published.toUnixInteger(),
      };
    });
  }

  /** Announcements that hold today, the newest first. */
  announcements(): Sent<Post>[] {
    const today = DateTime.now().startOf("day");
    return announcements.map(({ title, lead, since, until, time }, position) => ({
      id: ANNOUNCEMENTS * 10 + position,
      ...both("title", title),
      ...both("short", lead),
      publication_date: `${today.minus({ days: since }).toISODate()} ${time}`,
      publication_date_to: today.plus({ days: until }).toISODate(),
    }));
  }

  events(origin: string): Sent<Event>[] {
    return events.map((event, position) => happening(event, position, origin));
  }

  routes() {
    const api = new Hono();

    api.get("/contents/startup_ex", (c) => {
      const wants = (part: string) => c.req.query(part) === "1";
      const { origin } = new URL(c.req.url);
      return c.json({
        startup: {
          ...(wants("texts_versions") && { texts_versions: this.versions }),
          ...(wants("statics") && withLanguages("statics", texts.statics)),
          ...(wants("agreements") && withLanguages("agreements", texts.agreements)),
          ...(wants("card_states") && withLanguages("card_states", texts.cardStates)),
          alerts: this.announcements(),
          banners: this.banners.map(({ url, image }) => ({ url: origin + url, image })) satisfies Banner[],
          contents_categories: news.map(({ id, id2, name }) => ({
            id,
            id2,
            name,
            contents: this.stories(id, origin).slice(0, NEWEST),
          })) satisfies Sent<Category>[],
          event_categories: eventCategories,
          events: this.events(origin),
        },
      });
    });
    api.get("/contents/statics", (c) => c.json(withLanguages("statics", texts.statics)));
    api.get("/contents/agreements", (c) => c.json(withLanguages("agreements", texts.agreements)));
    return api;
  }

  /** The pages of the city's web site to which the banners lead. */
  webSite() {
    const site = new Hono();
    for (const { page, url } of this.banners)
      site.get(url, (c) =>
        c.html(`<!doctype html><title>${page}</title><h1>${page}</h1><p>Urząd Miasta Morvik</p>`),
      );
    return site;
  }
}

function happening(event: Happening, position: number, origin: string) {
  const begins = DateTime.now().startOf("day").plus({ days: event.day }).set({ hour: event.hour });
  const ends = begins.plus({ hours: event.lasts });
  const label = (time: DateTime) => time.toFormat("dd.MM.yyyy HH:mm");
  return {
    id: 88_000 + position,
    ...both("title", event.title),
    ...both("short", event.lead),
    image: `${origin}/www${picture(event.sign, position)}`,
    place: event.place,
    date_label: event.lasts > 24 ? `${label(begins)} - ${label(ends)}` : label(begins),
    event_start_date: begins.toUnixInteger(),
    event_end_date: ends.toUnixInteger(),
    categories: [event.category],
    is_free: event.free ? "1" : "0",
  };
}
