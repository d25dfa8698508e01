import { DateTime } from "luxon";
import { byKey, filled, id, list, number, type Read, record, text } from "@/services/replies";
import type { Id } from "@/services/values";

export const postFields = {
  title: text,
  short: text,
  /** HTML. */
  content: text,
  content_ua: text,
  image: text,
  /** The post's page on the city's web site. */
  url: text,
  /** 2026-05-10, and as a rule the time. */
  publication_date: text,
  /** Unix seconds. */
  publication_date_ts: number,
  /** The last day of an announcement. Without it, the announcement has no end. */
  publication_date_to: text,
  author: text,
  update_date: text,
  update_author: text,
  gallery: list(record({ name: filled }, { title: text })),
  video: record({}, { embed: text }),
  /** The newer and the older neighbour, by category; 0 is none. */
  next_array: byKey(id),
  prev_array: byKey(id),
};

/** An article, an announcement or an event. Translations may stand beside its texts. */
export const contentPost = record({ id }, postFields);
export interface ContentPost extends Read<typeof contentPost> {}

/** The category in which the city files its announcements. */
export const ANNOUNCEMENTS = 7205;

/** Whether an announcement holds on that day, including its first and its last one. */
export function holdsOn(post: ContentPost, day = DateTime.now().toISODate()) {
  const { publication_date = "", publication_date_to } = post;
  return (
    publication_date.slice(0, 10) <= day && (!publication_date_to || publication_date_to.slice(0, 10) >= day)
  );
}

/** The ids of posts in the order of swiping, with the neighbours of this post in the category. */
export function withNeighbours(
  ids: readonly string[],
  post: ContentPost,
  category: Id = "",
): readonly string[] {
  const id = String(post.id);
  const isNew = (neighbour?: Id) => Number(neighbour) > 0 && !ids.includes(String(neighbour));
  const { [category]: newer } = post.next_array;
  const { [category]: older } = post.prev_array;
  return [
    ...(ids[0] === id && isNew(newer) ? [String(newer)] : []),
    ...ids,
    ...(ids.at(-1) === id && isNew(older) ? [String(older)] : []),
  ];
}
