import { filter_html } from "@/services/text";
import type { ContentPost } from "./post";

/** Nobody listens longer, and phones refuse much longer texts. */
const LONGEST = 3000;

/**
 * What is read aloud, and in which language: a post that isn't translated is read as it stands there. A phone takes a
 * language with a country for an unknown one, and reads in its own.
 */
export function spoken(post: ContentPost & { content_ua?: string }, lang: string) {
  const isUkrainian = lang === "ua" && Boolean(post.content_ua);
  const html = (isUkrainian ? post.content_ua : post.content) ?? "";
  const text = filter_html(html.replace(/<[^>]+>/g, " "))
    .replace(/\s+/g, " ")
    .trim();
  return { text: text.slice(0, LONGEST), language: isUkrainian ? "uk" : "pl" };
}
