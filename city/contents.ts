/*
 * Builds two Hono routers: an API that gives the app its start-up data, texts and posts, and
 * simple web pages for banners and single posts. Both read the one News instance that the class
 * holds, so they draw on the same articles. The API takes the origin from the address of the
 * request and passes it to the news, event and shelter functions. Posts looked up by id go through
 * asAsked with the caller's langs and basic before they are sent.
 */
import { Hono } from "hono";
import { eventCategories } from "./data/events";
import { news } from "./data/news";
import * as texts from "./data/texts";
import { announced, events, eventWith } from "./events";
import { asAsked, News } from "./news";
import { shelterArticle } from "./shelter";

/** How many posts of each category are in the start-up data. */
const NEWEST = 5;

/**
 * Polish goes under the plain key and Ukrainian under the key with _ua: "statics" gives statics
 * and statics_ua, ready to be spread into a larger object.
 */
const withLanguages = (field: string, { pl, ua }: { pl: object; ua: object }) => ({
  [field]: pl,
  [`${field}_ua`]: ua,
});

/** The start-up data, and the texts that change rarely. */
export class Contents {
  /** The versions of the texts. They go up when a text changes. */
  readonly versions = { texts: 3, agreements: 5 };
  readonly news = new News();
  /** Banners: pictures with a link. */
  readonly banners = [
    { page: "Karta Mieszkańca", url: "/www/karta", image: "/storage/banners/card.png" },
    { page: "Budżet obywatelski", url: "/www/budzet", image: "/storage/banners/budget.png" },
    { page: "Segregacja odpadów", url: "/www/odpady", image: "/storage/banners/waste.png" },
  ];

  routes() {
    const api = new Hono();

    api.get("/contents/startup_ex", (c) => {
      // Just the value 1 asks for a part. Otherwise the && below yields false, and spreading false
      // adds no key to the answer.
      const wants = (part: string) => c.req.query(part) === "1";
      const { origin } = new URL(c.req.url);
      return c.json({
        startup: {
          ...(wants("texts_versions") && { texts_versions: this.versions }),
          ...(wants("statics") && withLanguages("statics", texts.statics)),
          ...(wants("agreements") && withLanguages("agreements", texts.agreements)),
          ...(wants("card_states") && withLanguages("card_states", texts.cardStates)),
          alerts: asAsked(this.news.announcements(origin), "pl,ua", "1"),
          banners: this.banners.map(({ url, image }) => ({ url: origin + url, image })),
          contents_categories: news.map(({ id, id2, name }) => ({
            id,
            id2,
            name,
            contents: asAsked(this.news.stories(id, origin).slice(0, NEWEST), "pl,ua", "1"),
          })),
          event_categories: eventCategories,
          events: announced(origin),
        },
      });
    });
    api.get("/contents/statics", (c) => c.json(withLanguages("statics", texts.statics)));
    api.get("/contents/agreements", (c) => c.json(withLanguages("agreements", texts.agreements)));
    api.get("/contents/posts", (c) => {
      const { ids = "", langs, basic } = c.req.query();
      const { origin } = new URL(c.req.url);
      const all = this.news.all(origin);
      // Keeps the order and the repeats of the ids: 7,3,7 gives three posts if both exist. News is
      // tried first, then events, then the shelter; the empty array makes flatMap drop an id that
      // none of them knows.
      const posts = ids
        .split(",")
        .flatMap(
          (wanted) =>
            all.find(({ id }) => String(id) === wanted) ??
            eventWith(wanted, origin) ??
            shelterArticle(wanted, origin) ??
            [],
        );
      return c.json({ posts: asAsked(posts, langs, basic) });
    });
    api.route("/", this.news.routes());
    api.route("/", events());
    return api;
  }

  /** The pages of the city's web site to which banners and shared news lead. */
  webSite() {
    const site = new Hono();
    for (const { page, url } of this.banners)
      site.get(url, (c) =>
        c.html(`<!doctype html><title>${page}</title><h1>${page}</h1><p>Urząd Miasta Morvik</p>`),
      );
    // The kind limits which paths match but plays no part in the lookup: under either word, news
    // is searched before events.
    site.get("/www/:kind{wiadomosci|wydarzenia}/:id", (c) => {
      const { id } = c.req.param();
      const post = this.news.all("").find((one) => String(one.id) === id) ?? eventWith(id, "");
      return post ? c.html(`<!doctype html><title>${post.title}</title>${post.content}`) : c.notFound();
    });
    return site;
  }
}
