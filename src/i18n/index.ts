export type { AlertKey, Section, TextKey } from "./keys";
export { type LanguageRecord, langDefault, langs, withTexts } from "./languages";
export { translateBackendError } from "./server-messages";
export { getTranslateDirect, restoreLangSetting, setLangSetting } from "./setting";
export { makeTranslator, type Translator, translateDefault, tryGetTranslatedField } from "./translator";
