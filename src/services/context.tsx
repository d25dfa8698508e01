import { NavigationContext } from "@react-navigation/native";
import { createContext, useContext, useMemo } from "react";
import { type ThemeName, type ThemeStyles, ThemeTool } from "@/common";
import {
  type LanguageRecord,
  langDefault,
  makeTranslator,
  type Section,
  type Translator,
  tryGetTranslatedField,
} from "@/i18n";
import type { Navigation, Route } from "./routes";
import type { PersonRecord } from "./session";

export type { Navigation, Route };

/** The state that the root shares with all screens, and the functions that change it. */
export interface CommonContextValue {
  lang: LanguageRecord;
  /** Resolves once the texts are there, or couldn't be loaded. */
  setLang: (lang: LanguageRecord) => Promise<void>;
  theme: ThemeName;
  themeStyles: ThemeStyles;
  setTheme: (theme: string) => void;
  profile: PersonRecord | false;
  profileRefreshing: boolean;
  reloadProfile: (done?: (person: PersonRecord) => void) => void;
  /** Loads the record only if the last load has failed. */
  loadProfileIfNeeded: () => void;
  /** Changes the record on all screens at once, before the city sends the new one. */
  changeProfile: (change: (person: PersonRecord) => Partial<PersonRecord> | undefined) => void;
  hasBiometrics: boolean;
  hasBiometricsSet: boolean;
  setNavigation: (navigation: Navigation) => void;
}

export const CommonContext = createContext<CommonContextValue | undefined>(undefined);

/** The name of the screen around a component. Its messages show only while that screen is in front. */
export const ScreenName = createContext("");

export interface Langs<Default extends Section = never> {
  t: Translator<Default>;
  lang: LanguageRecord;
  setLang: CommonContextValue["setLang"];
  /** The record's field in the interface language. */
  // biome-ignore lint/suspicious/noExplicitAny: the record is the server's
  tf: (record: any, field: string) => any;
}

const firstStyles = new ThemeTool().getThemeStyles();

export function useCurrentTheme(): Pick<CommonContextValue, "theme" | "themeStyles" | "setTheme"> {
  const { theme = "night", themeStyles = firstStyles, setTheme = ignore } = useContext(CommonContext) ?? {};
  return { theme, themeStyles, setTheme };
}

/** Whether the phone has a sensor for fingers or faces, and whether one has been enrolled. */
export function useBiometrics(): Pick<CommonContextValue, "hasBiometrics" | "hasBiometricsSet"> {
  const { hasBiometrics = false, hasBiometricsSet = false } = useContext(CommonContext) ?? {};
  return { hasBiometrics, hasBiometricsSet };
}

/** The signed-in person. */
export function useProfile(): Pick<
  CommonContextValue,
  "profile" | "profileRefreshing" | "reloadProfile" | "loadProfileIfNeeded" | "changeProfile"
> {
  const {
    profile = false,
    profileRefreshing = false,
    reloadProfile = ignore,
    loadProfileIfNeeded = ignore,
    changeProfile = ignore,
  } = useContext(CommonContext) ?? {};
  return { profile, profileRefreshing, reloadProfile, loadProfileIfNeeded, changeProfile };
}

/** The translator with this default section, the language, and `tf` for fields of records. */
export function useLang<Default extends Section = never>(section?: Default): Langs<Default> {
  const context = useContext(CommonContext);
  const lang = context?.lang ?? langDefault;
  const setLang = context?.setLang ?? ignore;
  return useMemo(
    () => ({
      t: makeTranslator(section, lang.text),
      lang,
      setLang,
      tf: (record, field) => tryGetTranslatedField(record, field, lang.title),
    }),
    [section, lang, setLang],
  );
}

/** Undefined outside the stack, as in a lock. */
export const useNavigation = () => useContext(NavigationContext) as Navigation | undefined;

const ignore = async () => {};

declare module "@/common" {
  interface CommonRecord {
    /** For code outside the screens. Undefined while there is no stack. */
    navigation?: Navigation;
  }
}
