import { address, at, given, type Id, type Lang, set } from "./address";
import { getLangTitles, requests, type WhenFocused } from "./client";

/** Identifiers, one after the other or as a text with commas. */
type Ids = readonly Id[] | Id;

const inAllLanguages = () => ({ langs: getLangTitles() });

/** What the city publishes. With `onlyUrl` a request is named, not sent. */
export const contents = {
  getStartupInfoEx: <OnlyUrl extends boolean = false>(
    whenFocused: WhenFocused,
    statics = false,
    agreements = false,
    onlyUrl?: OnlyUrl,
  ) =>
    requests.get(
      whenFocused,
      address("/contents/startup_ex", {
        card_states: 1,
        texts_versions: 1,
        statics: set(statics),
        agreements: set(agreements),
        ...inAllLanguages(),
      }),
      {},
      onlyUrl,
    ),
  getStatics: <OnlyUrl extends boolean = false>(whenFocused: WhenFocused, onlyUrl?: OnlyUrl) =>
    requests.get(whenFocused, address("/contents/statics", inAllLanguages()), {}, onlyUrl),
  getAgreements: <OnlyUrl extends boolean = false>(whenFocused: WhenFocused, onlyUrl?: OnlyUrl) =>
    requests.get(whenFocused, address("/contents/agreements", inAllLanguages()), {}, onlyUrl),

  getCategoryBySlug: (whenFocused: WhenFocused, slug: string) =>
    requests.get(whenFocused, at`/contents/category_by_slug_alt/${slug}`),
  getPosts: (
    whenFocused: WhenFocused,
    ids: Ids,
    page: number | false = false,
    basic = false,
    langs: Lang = "pl",
  ) =>
    requests.get(
      whenFocused,
      address("/contents/posts", { ids, page: given(page), basic: set(basic), langs }),
    ),
  getPostsForCategory: (
    whenFocused: WhenFocused,
    categoryId: Id,
    page = 0,
    limit = 10,
    basic = false,
    langs: Lang = "pl",
  ) =>
    requests.get(
      whenFocused,
      address(at`/contents/posts/category/${categoryId}`, { limit, page, basic: set(basic), langs }),
    ),
  getAlerts: (whenFocused: WhenFocused, langs: Lang = "pl", limit = 10) =>
    requests.get(whenFocused, address("/contents/alerts", { limit, langs })),
  getNewestPosts: (whenFocused: WhenFocused, ids: Ids, quality: number, langs: Lang = "pl", limit = 10) =>
    requests.get(whenFocused, address(at`/contents/newest/${ids}`, { quality, limit, langs })),
};

export const events = {
  getEvents: (whenFocused: WhenFocused, ids: Ids, langs: Lang = "pl") =>
    requests.get(whenFocused, address("/contents/events_posts", { ids, langs })),
  /** The date reads DD.MM.YYYY. */
  getList: (whenFocused: WhenFocused, date: string, category: Id, page: number, langs: Lang = "pl") =>
    requests.get(whenFocused, address(at`/events/list/${date}/${category}/${page}`, { langs })),
};

/** The electronic notice board. */
export const eto = {
  getCategories: (whenFocused: WhenFocused, lang: Lang | false = false) =>
    requests.get(whenFocused, address("/contents/eto_categories", { lang: given(lang) })),
  submit: (whenFocused: WhenFocused, email: string, contentId: Id) =>
    requests.post(whenFocused, "/contents/send_eto_link", { email, content_id: contentId }),
};
