import { Common } from "@/common";
import { secureStorage } from "@/platform/storage";
import type { Section } from "./keys";
import { type LanguageRecord, langDefault, langs, withTexts } from "./languages";
import { makeTranslator, type Translator } from "./translator";

declare module "@/common" {
  interface CommonRecord {
    /** The code of the language chosen since the app started. */
    currentLang?: string;
  }
}

const STORED = "SETTINGS.lang";

export async function restoreLangSetting(): Promise<LanguageRecord> {
  const code = Common.currentLang || (await secureStorage.get(STORED));
  return withTexts(langs.find(({ title }) => title === code) ?? langDefault);
}

export function setLangSetting(code: string) {
  Common.currentLang = code;
  secureStorage.set(STORED, code).catch(() => {});
}

/** A translator for code outside the screens. If the texts can't be loaded, it is Polish. */
export async function getTranslateDirect<Default extends Section = never>(
  section?: Default,
): Promise<Translator<Default>> {
  const { text } = await restoreLangSetting().catch(() => langDefault);
  return makeTranslator(section, text);
}
