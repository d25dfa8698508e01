import { Hono } from "hono";
import { DateTime } from "luxon";
import * as texts from "./data/texts";

const on = (days: number) => DateTime.now().plus({ days }).startOf("day").plus({ hours: 9 });
const published = (daysAgo: number) => on(-daysAgo).toFormat("yyyy-MM-dd HH:mm:ss");

const withLanguages = (field: string, { pl, ua }: { pl: object; ua: object }) => ({
  [field]: pl,
  [`${field}_ua`]: ua,
});

/** What the city has to say: the start-up data, and the texts that change rarely. */
export class Contents {
  /** An editor who changes a text raises its number. */
  readonly versions = { texts: 3, agreements: 5 };

  routes() {
    const api = new Hono();

    api.get("/contents/startup_ex", (c) => {
      const wants = (part: string) => c.req.query(part) === "1";
      return c.json({
        startup: {
          ...(wants("texts_versions") && { texts_versions: this.versions }),
          ...(wants("statics") && withLanguages("statics", texts.statics)),
          ...(wants("agreements") && withLanguages("agreements", texts.agreements)),
          ...(wants("card_states") && withLanguages("card_states", texts.cardStates)),
          alerts: [
            { id: 9001, title: "Zamknięty most Żeglarski", publication_date: published(1) },
            { id: 9002, title: "Przerwa w dostawie wody na Rybakach", publication_date: published(6) },
            { id: 9003, title: "Zmiana rozkładu jazdy", publication_date: published(40) },
          ],
          banners: [],
          contents_categories: texts.newsCategories,
          event_categories: texts.eventCategories,
          events: [],
        },
      });
    });
    api.get("/contents/statics", (c) => c.json(withLanguages("statics", texts.statics)));
    api.get("/contents/agreements", (c) => c.json(withLanguages("agreements", texts.agreements)));
    return api;
  }
}
