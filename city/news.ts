import { Hono } from "hono";
import { DateTime } from "luxon";
import type { ContentPost } from "@/news/articles/post";
import { columns, fullText } from "./data/columns";
import { announcements, type Both, type Category, news, newsOfServices } from "./data/news";
import { picture } from "./pictures";
import type { Loose } from "./sent";

/** The category in which the app opens announcements. */
const ANNOUNCEMENTS = 7205;
/** How many weeks of each category are kept. */
const WEEKS = 40;

const dayAndTime = "yyyy-MM-dd HH:mm";

/** A field in Polish, with its Ukrainian text beside it. */
export const both = <Field extends string>(field: Field, [pl, ua]: Both) =>
  ({ [field]: pl, [`${field}_ua`]: ua }) as Record<Field | `${Field}_ua`, string>;

export type Post = Loose<ContentPost, "gallery">;

/** The short form for lists, without the fields that only the post's own page needs. */
const inList = ({ content, content_ua, gallery, video, next_array, prev_array, ...post }: Post): Post => post;

/** Translations are sent only on request. */
const inPolish = (post: Post): Post =>
  Object.fromEntries(Object.entries(post).filter(([field]) => !field.endsWith("_ua"))) as Post;

export const asAsked = (posts: Post[], langs = "pl", basic?: string) =>
  posts
    .map((post) => (basic ? inList(post) : post))
    .map((post) => (langs.includes("ua") ? post : inPolish(post)));

/** News and announcements. Each belongs to one category; `origin` is the address of the city's pictures. */
export class News {
  /** Published after the start, by category; the newest comes first. */
  readonly fresh: { category: number; post: Post }[] = [];

  /** The news of a category, the newest first: an editor publishes every few days, always in the morning. */
  stories(categoryId: number, origin: string): Post[] {
    const all = [...news, ...newsOfServices];
    const index = all.findIndex(({ id }) => id === categoryId);
    const category = all[index];
    if (!category) return [];
    const posts = storiesOf(category).map(({ sign, title, lead }, position) => {
      const published = DateTime.now()
        .startOf("day")
        .minus({ days: position * 3 + (index % 4) })
        .set({ hour: 7 + (index % 4), minute: 15 * (position % 4) });
      const image = `${origin}/www${picture(sign, index * 10 + position)}`;
      return {
        id: categoryId * 1000 + position,
        ...both("title", title),
        ...both("short", lead),
        ...both("content", fullText(lead, position % 2 ? undefined : image)),
        image,
        publication_date: published.toFormat(dayAndTime),
        publication_date_ts: published.toUnixInteger(),
        author: "Redakcja miejska",
        update_date: position % 3 ? "" : published.plus({ hours: 3 }).toFormat(dayAndTime),
        update_author: position % 3 ? "" : "Olga Wrzos",
        url: `${origin}/www/wiadomosci/${categoryId * 1000 + position}`,
        gallery: position % 2 ? null : galleryOf(origin, sign, position),
        ...(position === 1 && {
          video: { embed: `<video controls><source src="${origin}/www/storage/films/most.webm"></video>` },
        }),
      };
    });
    const fresh = this.fresh.filter(({ category }) => category === categoryId).map(({ post }) => post);
    return withNeighbours([...fresh, ...posts], categoryId);
  }

  /** Announcements that hold today, the newest first. */
  announcements(origin = ""): Post[] {
    const today = DateTime.now().startOf("day");
    const posts = announcements.map(({ title, lead, since, until, time }, position) => ({
      id: ANNOUNCEMENTS * 10 + position,
      ...both("title", title),
      ...both("short", lead),
      ...both("content", fullText(lead)),
      publication_date: `${today.minus({ days: since }).toISODate()} ${time}`,
      publication_date_to: today.plus({ days: until }).toISODate(),
      image: `${origin}/www${picture("megaphone", position)}`,
      author: "Centrum Zarządzania Kryzysowego",
      update_date: "",
      url: `${origin}/www/wiadomosci/${ANNOUNCEMENTS * 10 + position}`,
    }));
    return withNeighbours(posts, ANNOUNCEMENTS);
  }

  all = (origin: string): Post[] => [
    ...[...news, ...newsOfServices].flatMap(({ id }) => this.stories(id, origin)),
    ...this.announcements(origin),
  ];

  routes() {
    const api = new Hono();
    const page = (posts: Post[], { limit, page = "0" }: Record<string, string>) =>
      posts.slice(Number(page) * Number(limit), (Number(page) + 1) * Number(limit));

    api.get("/contents/posts/category/:id", (c) => {
      const { langs, basic, ...wanted } = c.req.query();
      const posts = this.stories(Number(c.req.param("id")), new URL(c.req.url).origin);
      return c.json({ posts: { contents: asAsked(page(posts, wanted), langs, basic) } });
    });
    api.get("/contents/newest/:ids", (c) => {
      const { langs, limit = "10" } = c.req.query();
      const newest = c.req
        .param("ids")
        .split(",")
        .map((id) => {
          const posts = this.stories(Number(id), new URL(c.req.url).origin);
          return [id, asAsked(page(posts, { limit }), langs, "1")];
        });
      return c.json({ newest: Object.fromEntries(newest) });
    });
    api.get("/contents/alerts", (c) => {
      const { langs, limit = "10" } = c.req.query();
      return c.json({
        alerts: asAsked(page(this.announcements(new URL(c.req.url).origin), { limit }), langs, "1"),
      });
    });
    api.get("/contents/category_by_slug_alt/:slug", (c) => {
      const { id, name } = newsOfServices.find(({ slug }) => slug === c.req.param("slug")) ?? {};
      return c.json({ category: id ? { id, name } : null });
    });
    return api;
  }
}

/** Single stories, mixed with the weekly columns. */
function storiesOf({ id, stories }: Category) {
  const weekly = Array.from({ length: WEEKS }, (_, week) => {
    const date = DateTime.now()
      .minus({ weeks: week, days: id % 7 })
      .toFormat("d.MM");
    return (columns[(week + id) % columns.length] as (typeof columns)[0])(date);
  });
  return [...stories, ...weekly];
}

const galleryOf = (origin: string, sign: string, position: number) =>
  [sign, "map-trifold", "users-three"].map((what, number) => ({
    title: ["Tak wygląda teraz", "Tędy dojdziesz", "Pierwsi goście"][number],
    name: `${origin}/www${picture(what, position + number)}`,
  }));

/** "Next" is the newer neighbour. */
const withNeighbours = (posts: Post[], category: number) =>
  posts.map((post, position) => ({
    ...post,
    next_array: { [category]: posts[position - 1]?.id ?? 0 },
    prev_array: { [category]: posts[position + 1]?.id ?? 0 },
  }));
