import type { Id } from "@/services/values";

/** What the shelter has to tell. */
export interface ShelterPost {
  id: Id;
  name: string;
  /** Stands under its pictures. */
  title?: string;
  /** 2026-12-01 10:30:00 */
  published_at?: string;
  image?: string;
  gallery?: string[] | null;
  /** HTML. */
  content?: string;
}

export type PostCategory = "news" | "arrived_today";
