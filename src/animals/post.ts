import type { Id } from "@/services/values";

/** An article of the shelter. */
export interface ShelterPost {
  id: Id;
  name: string;
  /** Stands below its pictures. */
  title?: string;
  /** 2026-12-01 10:30:00 */
  published_at?: string;
  image?: string;
  gallery?: string[] | null;
  /** HTML. */
  content?: string;
}

export type PostCategory = "news" | "arrived_today";
