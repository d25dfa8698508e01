export { type LanguageRecord, langDefault, langs } from "./languages";
export { getTranslateDirect, restoreLangSetting, setLangSetting } from "./setting";
export { makeTranslator, type Translator, translateDefault, tryGetTranslatedField } from "./translator";
