import type { text as polish } from "./pl";
import { text as pl } from "./pl";
import type { SameShape } from "./shape";
import { text as ua } from "./ua";

export type MessageCatalogue = typeof polish | SameShape<typeof polish>;

export interface LanguageRecord {
  /** The language's code in settings, requests and field names: "ua" is Ukrainian here, not the ISO code. */
  title: "pl" | "ua";
  titleFull: string;
  text: MessageCatalogue;
}

export const langDefault: LanguageRecord = { title: "pl", titleFull: "Polski", text: pl };

export const langs: readonly LanguageRecord[] = [
  langDefault,
  { title: "ua", titleFull: "Українська", text: ua },
];
