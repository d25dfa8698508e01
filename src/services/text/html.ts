import { decodeHTML } from "entities/decode";
import { settings } from "@/common";

/**
 * Decodes character references, and removes characters that would be markup again. An apostrophe inside a word stays:
 * Ukrainian needs it, as in "п'ять".
 */
export const filter_html = (text: string) =>
  decodeHTML(text)
    .replace(/[&<"]/g, "")
    .replace(/(^|[\s(])'+|'+(?=[\s).,;:!?]|$)/g, "$1");

export const strip_tags = (text?: string | null) =>
  text ? filter_html(text.replace(/<\/?[^>]+>/g, "")) : "";

/** Mends addresses from the city's editors: they hold non-breaking spaces, and a host that residents can't reach. */
export const filterUrlFromNbsp = (address: string) =>
  address.replaceAll("\u00a0", " ").replace(settings.editorsHost, settings.publicHost);
