import { filter_html } from "@/services/text";
import type { ContentPost } from "./post";

/**
 * What is read aloud, and in which language: without a translation, a post is read in Polish. The language comes without a
 * country, or Android takes it for an unknown one and reads in its own.
 */
export function spoken(post: ContentPost, lang: string) {
  const isUkrainian = lang === "ua" && Boolean(post.content_ua);
  const html = (isUkrainian ? post.content_ua : post.content) ?? "";
  const text = filter_html(html.replace(/<[^>]+>/g, " "))
    .replace(/\s+/g, " ")
    .trim();
  return { text, language: isUkrainian ? "uk" : "pl" };
}
