import { strip_tags, truncate } from "@/services/text";

const LONGEST = 150;

/** A caption as editors write it, in HTML, as lines of text. */
export function captionText(title?: string | null): string {
  const text = (title ?? "")
    .replace(/<br\s?\/?>|<p[^>]*>/gi, "\n")
    .replace(/<a\s[^>]*?href="([^"]*)"[^>]*>(.*?)<\/a>/gis, " $2 ($1) ")
    .replace(/<(script|style)\b.*?<\/\1>/gis, "")
    .replace(/<[^>]*>/g, "")
    .replace(/(?:(?:\r\n|\r|\n)\s*){2,}/g, "\n\n")
    .replace(/ +/g, " ")
    .replace(/&(bdquo|rdquo|nbsp);/g, " ")
    .replace(/&lt;/gi, "<")
    .replace(/&gt;/gi, ">");
  return strip_tags(text);
}

/** The caption, cut to the room under a picture. */
export const shortCaption = (title?: string | null) => truncate(captionText(title).trim(), LONGEST);
