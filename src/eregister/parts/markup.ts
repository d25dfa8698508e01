import { decodeHTML } from "entities/decode";
import { truncate } from "@/services/text";

const SHORT = "a b i p q s u";
const LONG =
  "abbr address area article aside audio base big blockquote body br button caption center cite code col colgroup data " +
  "dd del details dfn dir div dl dt em fieldset figcaption figure font footer form h1 h2 h3 h4 h5 h6 head header hr html " +
  "iframe img input ins kbd label legend li link main map mark meta nav noscript object ol optgroup option param picture " +
  "pre samp script section select small source span strike strong style sub summary sup table tbody td textarea tfoot th " +
  "thead time title tr tt ul var video wbr";
const oneOf = (names: string) => `(?:${names.replaceAll(" ", "|")})`;

/**
 * What follows the "<" of a tag, or of a comment. Before anything else it is a part of the text, as in "x<y" or in
 * "<jan@a.example>"; and "a<b oraz" is no bold text. Names with a colon are those of office programs.
 */
const TAG = `(?:!--[\\s\\S]*?--|[!?][a-z[][^>]*|/?${oneOf(SHORT)}(?:\\s[^<>]*=[^>]*|\\s*/?)|/?(?:${oneOf(LONG)}|\\w+:\\w+)(?:[\\s/][^>]*)?)>`;

const TAGS = new RegExp(`<${TAG}`, "gi");
const NO_TAG = new RegExp(`<(?=\\S)(?!${TAG})`, "gi");
/** Tags, and links with all that is in them. */
const MARKUP = new RegExp(`(<a\\b[^>]*>[\\s\\S]*?</a\\s*>|<${TAG})`, "i");
const ADDRESS = /https?:\/\/[^\s<>"']+/gi;
/** What ends a line in a text with markup. */
const LINE_END = /<(br|\/p|\/li|\/div|\/h\d)\b/gi;
/** The beginning of a link that would lead to a page of the city's site, such as "/www.example.pl". */
const SITE_ALONE = /(<a\b[^>]*\bhref=["']?)(?=www\.)/gi;

/** Teachers write as they type. */
const mended = (text: string) => text.replace(NO_TAG, "&lt;").replace(SITE_ALONE, "$1https://");

/** A body is plain text or HTML. Of either this makes HTML in which addresses are links and lines end where they did. */
export const wrapURLs = (text: string): string =>
  mended(text)
    .split(MARKUP)
    .map((part, index) =>
      // Every second part is markup.
      index % 2 ? part : part.replace(ADDRESS, '<a href="$&">$&</a>').replace(/\r?\n/g, "<br/>"),
    )
    .join("");

/** Schools write plain text too, whose lines end by themselves. */
export const markupOf = (text: string) => (text.search(LINE_END) < 0 ? wrapURLs(text) : mended(text));

/** Of a text with markup, its first words on one line. */
export const previewOf = (text: string | null | undefined, length = 80): string => {
  const words = decodeHTML((text ?? "").replace(LINE_END, " $&").replace(TAGS, ""));
  return truncate(words.replace(/\s+/g, " ").trim(), length);
};
