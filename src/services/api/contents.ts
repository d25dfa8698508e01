import { httpRequest, type RequestOptions } from "../http";
import { at, type Id, ifSet, type Lang, oneIfSet } from "./address";
import { cityUrl, get, getLangTitles, post } from "./client";

/** Ids as a list, or as a text with commas. */
type Ids = readonly Id[] | Id;

interface Texts {
  statics?: boolean;
  agreements?: boolean;
}

const inAllLanguages = () => ({ langs: getLangTitles() });

/** Only addresses: `startup-data.ts` requests them itself. */
const urls = {
  startupInfo: ({ statics, agreements }: Texts) =>
    cityUrl("/contents/startup_ex", {
      card_states: 1,
      texts_versions: 1,
      statics: oneIfSet(statics),
      agreements: oneIfSet(agreements),
      ...inAllLanguages(),
    }),
  statics: () => cityUrl("/contents/statics", inAllLanguages()),
  agreements: () => cityUrl("/contents/agreements", inAllLanguages()),
};

/** What the city publishes. */
export const contents = {
  urls,
  getStartupInfoEx: (texts: Texts, options?: RequestOptions) =>
    httpRequest({ url: urls.startupInfo(texts), ...options }),
  getStatics: (options?: RequestOptions) => httpRequest({ url: urls.statics(), ...options }),
  getAgreements: (options?: RequestOptions) => httpRequest({ url: urls.agreements(), ...options }),

  getCategoryBySlug: (slug: string, options?: RequestOptions) =>
    get(at`/contents/category_by_slug_alt/${slug}`, options),
  getPosts: (
    { ids, page, basic, lang = "pl" }: { ids: Ids; page?: number; basic?: boolean; lang?: Lang },
    options?: RequestOptions,
  ) =>
    get("/contents/posts", {
      query: { ids, page: ifSet(page), basic: oneIfSet(basic), langs: lang },
      ...options,
    }),
  getPostsForCategory: (
    wanted: { categoryId: Id; page?: number; limit?: number; basic?: boolean; lang?: Lang },
    options?: RequestOptions,
  ) => {
    const { categoryId, page = 0, limit = 10, basic, lang = "pl" } = wanted;
    return get(at`/contents/posts/category/${categoryId}`, {
      query: { limit, page, basic: oneIfSet(basic), langs: lang },
      ...options,
    });
  },
  getAlerts: ({ lang = "pl", limit = 10 }: { lang?: Lang; limit?: number } = {}, options?: RequestOptions) =>
    get("/contents/alerts", { query: { limit, langs: lang }, ...options }),
  getNewestPosts: (
    { ids, quality, lang = "pl", limit = 10 }: { ids: Ids; quality: number; lang?: Lang; limit?: number },
    options?: RequestOptions,
  ) => get(at`/contents/newest/${ids}`, { query: { quality, limit, langs: lang }, ...options }),
};

export const events = {
  getEvents: ({ ids, lang = "pl" }: { ids: Ids; lang?: Lang }, options?: RequestOptions) =>
    get("/contents/events_posts", { query: { ids, langs: lang }, ...options }),
  /** The date reads DD.MM.YYYY. */
  getList: (
    { date, category, page, lang = "pl" }: { date: string; category: Id; page: number; lang?: Lang },
    options?: RequestOptions,
  ) => get(at`/events/list/${date}/${category}/${page}`, { query: { langs: lang }, ...options }),
};

/** The electronic notice board. */
export const eto = {
  getCategories: (lang?: Lang, options?: RequestOptions) =>
    get("/contents/eto_categories", { query: { lang: ifSet(lang) }, ...options }),
  submit: ({ email, contentId }: { email: string; contentId: Id }, options?: RequestOptions) =>
    post("/contents/send_eto_link", { body: { email, content_id: contentId }, changes: "once", ...options }),
};
