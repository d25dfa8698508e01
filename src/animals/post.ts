import { id, list, type Read, record, text } from "@/services/replies";

/** An article of the shelter. */
export const shelterPost = record(
  { id, name: text },
  {
    /** Stands below its pictures. */
    title: text,
    /** 2026-12-01 10:30:00 */
    published_at: text,
    image: text,
    gallery: list(text),
    /** HTML. */
    content: text,
  },
);
export interface ShelterPost extends Read<typeof shelterPost> {}

export type PostCategory = "news" | "arrived_today";
