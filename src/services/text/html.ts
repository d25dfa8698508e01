import { decodeHTML } from "entities/decode";
import { settings } from "@/common";

/** Decodes character references. The result is text to be shown, never markup. */
export const filter_html = (text: string) => decodeHTML(text);

/** Only what can be a tag: residents write "<3 m" and "a < b" too. */
const TAG = /<!--.*?-->|<\/?[a-z][a-z0-9]*(?:\s[^<>]*)?\/?>/gis;

export const strip_tags = (text?: string | null) => (text ? filter_html(text.replace(TAG, "")) : "");

/** For comparing a text with what became of it at the city. */
export const plain = (text?: string) => strip_tags(text).replaceAll(/\s/g, "");

/** Mends addresses from the city's editors: they hold non-breaking spaces, and a host that residents can't reach. */
export const filterUrlFromNbsp = (address: string) =>
  address.replaceAll("\u00a0", " ").replace(settings.editorsHost, settings.publicHost);
