import { text as pl, type text as polish } from "./pl";
import type { SameShape } from "./shape";

export type MessageCatalogue = typeof polish | SameShape<typeof polish>;

export interface LanguageRecord {
  /** The language's code in settings, requests and field names: "ua" is Ukrainian here, not the ISO code. */
  title: "pl" | "ua";
  /** The ISO code. */
  code: "pl" | "uk";
  titleFull: string;
  /** The texts, once `withTexts` has loaded them; until then the Polish ones. */
  text: MessageCatalogue;
}

export const langDefault: LanguageRecord = { title: "pl", code: "pl", titleFull: "Polski", text: pl };

export const langs: readonly LanguageRecord[] = [
  langDefault,
  { title: "ua", code: "uk", titleFull: "Українська", text: pl },
];

/** Loads the texts of a language. Only Polish is part of the first download. */
export async function withTexts(lang: LanguageRecord): Promise<LanguageRecord> {
  if (lang.title === "ua") lang.text = (await import("./ua")).text;
  return lang;
}
