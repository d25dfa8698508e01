import type { text as polish } from "./pl";
import { text as pl } from "./pl";
import type { SameShape } from "./shape";
import { text as ua } from "./ua";

export type MessageCatalogue = typeof polish | SameShape<typeof polish>;

export interface LanguageRecord {
  /** The language's code in settings, requests and field names: "ua" is Ukrainian here, not the ISO code. */
  title: "pl" | "ua";
  /** The language's code for everybody else. */
  code: "pl" | "uk";
  titleFull: string;
  text: MessageCatalogue;
}

export const langDefault: LanguageRecord = { title: "pl", code: "pl", titleFull: "Polski", text: pl };

export const langs: readonly LanguageRecord[] = [
  langDefault,
  { title: "ua", code: "uk", titleFull: "Українська", text: ua },
];
