import { decodeHTML } from "entities/decode";
import { settings } from "@/common";

/**
 * The text behind character references, without the characters that would be markup again. An apostrophe inside a word
 * stays: Ukrainian writes "п'ять" with it.
 */
export const filter_html = (text: string) =>
  decodeHTML(text)
    .replace(/[&<"]/g, "")
    .replace(/(^|[\s(])'+|'+(?=[\s).,;:!?]|$)/g, "$1");

export const strip_tags = (text?: string | null) =>
  text ? filter_html(text.replace(/<\/?[^>]+>/g, "")) : "";

/** Editors paste addresses with non-breaking spaces, and link to files by a host that residents can't reach. */
export const filterUrlFromNbsp = (address: string) =>
  address.replaceAll("\u00a0", " ").replace(settings.editorsHost, settings.publicHost);
