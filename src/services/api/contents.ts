import type { RequestOptions } from "../http";
import { address, at, given, type Id, type Lang, set } from "./address";
import { cityUrl, getLangTitles, once, requests } from "./client";

/** Identifiers, one after the other or as a text with commas. */
type Ids = readonly Id[] | Id;

interface Texts {
  statics?: boolean;
  agreements?: boolean;
}

const inAllLanguages = () => ({ langs: getLangTitles() });

/** Where the start-up data are, for the start-up, which has a way of its own to ask for them. */
const urls = {
  startupInfo: ({ statics, agreements }: Texts) =>
    cityUrl(
      address("/contents/startup_ex", {
        card_states: 1,
        texts_versions: 1,
        statics: set(statics),
        agreements: set(agreements),
        ...inAllLanguages(),
      }),
    ),
  statics: () => cityUrl(address("/contents/statics", inAllLanguages())),
  agreements: () => cityUrl(address("/contents/agreements", inAllLanguages())),
};

/** What the city publishes. */
export const contents = {
  urls,
  getStartupInfoEx: (texts: Texts, options?: RequestOptions) =>
    requests.getPure(urls.startupInfo(texts), options),
  getStatics: (options?: RequestOptions) => requests.getPure(urls.statics(), options),
  getAgreements: (options?: RequestOptions) => requests.getPure(urls.agreements(), options),

  getCategoryBySlug: (slug: string, options?: RequestOptions) =>
    requests.get(at`/contents/category_by_slug_alt/${slug}`, options),
  getPosts: (
    { ids, page, basic, lang = "pl" }: { ids: Ids; page?: number; basic?: boolean; lang?: Lang },
    options?: RequestOptions,
  ) =>
    requests.get(
      address("/contents/posts", { ids, page: given(page), basic: set(basic), langs: lang }),
      options,
    ),
  getPostsForCategory: (
    wanted: { categoryId: Id; page?: number; limit?: number; basic?: boolean; lang?: Lang },
    options?: RequestOptions,
  ) => {
    const { categoryId, page = 0, limit = 10, basic, lang = "pl" } = wanted;
    return requests.get(
      address(at`/contents/posts/category/${categoryId}`, { limit, page, basic: set(basic), langs: lang }),
      options,
    );
  },
  getAlerts: ({ lang = "pl", limit = 10 }: { lang?: Lang; limit?: number } = {}, options?: RequestOptions) =>
    requests.get(address("/contents/alerts", { limit, langs: lang }), options),
  getNewestPosts: (
    { ids, quality, lang = "pl", limit = 10 }: { ids: Ids; quality: number; lang?: Lang; limit?: number },
    options?: RequestOptions,
  ) => requests.get(address(at`/contents/newest/${ids}`, { quality, limit, langs: lang }), options),
};

export const events = {
  getEvents: ({ ids, lang = "pl" }: { ids: Ids; lang?: Lang }, options?: RequestOptions) =>
    requests.get(address("/contents/events_posts", { ids, langs: lang }), options),
  /** The date reads DD.MM.YYYY. */
  getList: (
    { date, category, page, lang = "pl" }: { date: string; category: Id; page: number; lang?: Lang },
    options?: RequestOptions,
  ) => requests.get(address(at`/events/list/${date}/${category}/${page}`, { langs: lang }), options),
};

/** The electronic notice board. */
export const eto = {
  getCategories: (lang?: Lang, options?: RequestOptions) =>
    requests.get(address("/contents/eto_categories", { lang: given(lang) }), options),
  submit: ({ email, contentId }: { email: string; contentId: Id }, options?: RequestOptions) =>
    requests.post("/contents/send_eto_link", { email, content_id: contentId }, once(options)),
};
