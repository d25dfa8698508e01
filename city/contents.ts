import { Hono } from "hono";
import { DateTime } from "luxon";
import type { Banner, Event } from "@/home/dashboard/posts";
import { eventCategories, events, type Happening } from "./data/events";
import { news } from "./data/news";
import * as texts from "./data/texts";
import { asAsked, both, News } from "./news";
import { picture } from "./pictures";
import type { Sent } from "./sent";

/** How many posts of each category stand in the start-up data. */
const NEWEST = 5;

const withLanguages = (field: string, { pl, ua }: { pl: object; ua: object }) => ({
  [field]: pl,
  [`${field}_ua`]: ua,
});

/** What the city has to say: the start-up data, and the texts that change rarely. */
export class Contents {
  /** An editor who changes a text raises its number. */
  readonly versions = { texts: 3, agreements: 5 };
  readonly news = new News();
  /** Pictures with a link that lead to what the city wants to be seen this week. */
  readonly banners = [
    { page: "Karta Mieszkańca", url: "/www/karta", image: "/storage/banners/card.png" },
    { page: "Budżet obywatelski", url: "/www/budzet", image: "/storage/banners/budget.png" },
    { page: "Segregacja odpadów", url: "/www/odpady", image: "/storage/banners/waste.png" },
  ];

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
          alerts: asAsked(this.news.announcements(origin), "pl,ua", "1"),
          banners: this.banners.map(({ url, image }) => ({ url: origin + url, image })) satisfies Banner[],
          contents_categories: news.map(({ id, id2, name }) => ({
            id,
            id2,
            name,
            contents: asAsked(this.news.stories(id, origin).slice(0, NEWEST), "pl,ua", "1"),
          })),
          event_categories: eventCategories,
          events: this.events(origin),
        },
      });
    });
    api.get("/contents/statics", (c) => c.json(withLanguages("statics", texts.statics)));
    api.get("/contents/agreements", (c) => c.json(withLanguages("agreements", texts.agreements)));
    api.get("/contents/posts", (c) => {
      const { ids = "", langs, basic } = c.req.query();
      const all = [...this.news.all(new URL(c.req.url).origin), ...this.events(new URL(c.req.url).origin)];
      const posts = ids.split(",").flatMap((wanted) => all.find(({ id }) => String(id) === wanted) ?? []);
      return c.json({ posts: asAsked(posts, langs, basic) });
    });
    api.route("/", this.news.routes());
    return api;
  }

  /** The pages of the city's web site to which banners and shared news lead. */
  webSite() {
    const site = new Hono();
    for (const { page, url } of this.banners)
      site.get(url, (c) =>
        c.html(`<!doctype html><title>${page}</title><h1>${page}</h1><p>Urząd Miasta Morvik</p>`),
      );
    site.get("/www/wiadomosci/:id", (c) => {
      const post = this.news.all("").find(({ id }) => String(id) === c.req.param("id"));
      return post ? c.html(`<!doctype html><title>${post.title}</title>${post.content}`) : c.notFound();
    });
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
