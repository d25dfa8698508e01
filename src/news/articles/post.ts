import { DateTime } from "luxon";
import type { Id } from "@/services/values";
import type { GalleryItem } from "@/ui/media";

/** An article, an announcement or an event. Translations may stand beside its texts. */
export interface ContentPost {
  id: Id;
  title?: string;
  short?: string;
  /** HTML. */
  content?: string;
  image?: string;
  /** The post's page on the city's web site. */
  url?: string;
  /** 2026-05-10, and as a rule the time. */
  publication_date?: string;
  /** Unix seconds. */
  publication_date_ts?: Id;
  /** The last day of an announcement. Without it, the announcement has no end. */
  publication_date_to?: string | null;
  author?: string;
  update_date?: string;
  update_author?: string;
  gallery?: GalleryItem[] | null;
  video?: { embed?: string | null } | null;
  /** The newer and the older neighbour, by category; 0 is none. */
  next_array?: Record<string, Id>;
  prev_array?: Record<string, Id>;
}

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
  const { [category]: newer } = post.next_array ?? {};
  const { [category]: older } = post.prev_array ?? {};
  return [
    ...(ids[0] === id && isNew(newer) ? [String(newer)] : []),
    ...ids,
    ...(ids.at(-1) === id && isNew(older) ? [String(older)] : []),
  ];
}
