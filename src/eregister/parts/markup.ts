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
 * What follows the "<" of a tag or comment. Any other "<" is part of the text, as in "x<y", "<jan@a.example>" or
 * "a<b oraz". Names with a colon come from office programs.
 */
const TAG = `(?:!--[\\s\\S]*?--|[!?][a-z[][^>]*|/?${oneOf(SHORT)}(?:\\s[^<>]*=[^>]*|\\s*/?)|/?(?:${oneOf(LONG)}|\\w+:\\w+)(?:[\\s/][^>]*)?)>`;

const TAGS = new RegExp(`<${TAG}`, "gi");
const NO_TAG = new RegExp(`<(?=\\S)(?!${TAG})`, "gi");
/** Tags, whole links with their text, and what ends an address though it is written in letters, such as `&nbsp;`. */
const MARKUP = new RegExp(`(<a\\b[^>]*>[\\s\\S]*?</a\\s*>|<${TAG}|&(?:nbsp|quot|[lg]t);)`, "i");
/** Brackets belong to an address if they close in it. */
const BRACKETS = `\\([^\\s<>"'()]*\\)|\\[[^\\s<>"'()[\\]]*\\]`;
/** Without the punctuation of the sentence around it. */
const ADDRESS = new RegExp(
  `https?://(?:[^\\s<>"'()[\\]]|${BRACKETS})*(?:[^\\s<>"'()[\\].,;:!?”]|${BRACKETS})`,
  "gi",
);
/** Tags that end a line. */
const LINE_END = /<(br|\/p|\/li|\/div|\/h\d)\b/gi;
/** The start of a link without "https://". It would otherwise lead to a page of the city's own site. */
const SITE_ALONE = /(<a\b[^>]*\bhref=["']?)(?=www\.)/gi;

/** Corrects what teachers type by hand: single "<" and incomplete links. */
const corrected = (text: string) => text.replace(NO_TAG, "&lt;").replace(SITE_ALONE, "$1https://");

/** Turns plain text or HTML into HTML with clickable addresses and the original line breaks. */
export const wrapURLs = (text: string): string =>
  corrected(text)
    .split(MARKUP)
    .map((part, index) =>
      // Every second part is markup.
      index % 2 ? part : part.replace(ADDRESS, '<a href="$&">$&</a>').replace(/\r?\n/g, "<br/>"),
    )
    .join("");

/** Schools also write plain text, whose line breaks have to be kept. */
export const markupOf = (text: string) => (text.search(LINE_END) < 0 ? wrapURLs(text) : corrected(text));

/** The first words of a text with markup, on one line. */
export const previewOf = (text = "", length = 80): string => {
  const words = decodeHTML(text.replace(LINE_END, " $&").replace(TAGS, ""));
  return truncate(words.replace(/\s+/g, " ").trim(), length);
};
