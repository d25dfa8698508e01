import type { Langs } from "@/services/context";
import { strip_tags, truncate } from "@/services/text";
import type { Announcement } from "../data/notes";
import { wrapURLs } from "../parts/markup";

/** What ends a line in a text with markup. */
const LINE_END = /<(br|\/p|\/li|\/div|\/h\d)\b/gi;

/** Of a text with markup, its first words on one line. */
export const previewOf = (text: string | null | undefined, length = 80): string =>
  truncate(strip_tags(text?.replace(LINE_END, " $&")).replace(/\s+/g, " ").trim(), length);

/** Schools write plain text too, whose lines end by themselves. */
export const markupOf = (text: string) => (text.search(LINE_END) < 0 ? wrapURLs(text) : text);

/** An announcement in the person's language. */
export const noticeIn = (tf: Langs["tf"], { addedBy, dataPrezentacjiOd, ...row }: Announcement) => ({
  id: row.id,
  date: dataPrezentacjiOd,
  title: tf(row, "title") as string,
  text: tf(row, "tresc") as string,
  addedBy,
});

export type Notice = ReturnType<typeof noticeIn>;
