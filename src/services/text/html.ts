import { decodeHTML } from "entities/decode";
import { settings } from "@/common";

/** Decodes character references. The result is text to be shown, never markup. */
export const filter_html = (text: string) => decodeHTML(text);

/** Only what can be a tag: residents write "<3 m" and "a < b" too. */
const TAG = /<!--.*?-->|<\/?[a-z][a-z0-9]*(?:\s[^<>]*)?\/?>/gis;

export const strip_tags = (text?: string | null) => (text ? filter_html(text.replace(TAG, "")) : "");

/** What is escaped, possibly twice, is decoded first. */
const lettersIn = (text?: string) =>
  strip_tags(strip_tags(text))
    .toLowerCase()
    .replace(/[^\p{L}\d]/gu, "");

/**
 * Whether `kept` is what became of a text at the city: that may change blanks, signs and capital letters, add tags, and lose
 * emoji, or everything from the first one on.
 */
export const isSameText = (sent: string, kept?: string) =>
  [sent, sent.replace(/[\u{10000}-\u{10ffff}].*/su, "")].some((one) => lettersIn(one) === lettersIn(kept));

/** Mends addresses from the city's editors: they hold non-breaking spaces, and a host that residents can't reach. */
export const filterUrlFromNbsp = (address: string) =>
  address.replaceAll("\u00a0", " ").replace(settings.editorsHost, settings.publicHost);
