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

/** What the root shares with every screen: its state, and the ways to change it. */
export interface CommonContextValue {
  lang: LanguageRecord;
  /** Ends when the app speaks it, or doesn't. */
  setLang: (lang: LanguageRecord) => Promise<void>;
  theme: ThemeName;
  themeStyles: ThemeStyles;
  setTheme: (theme: string) => void;
  profile: PersonRecord | false;
  profileRefreshing: boolean;
  reloadProfile: (done?: (person: PersonRecord) => void) => void;
  /** Only if the last load has failed. */
  loadProfileIfOwed: () => void;
  /** Changes the record that all screens show, before the city sends it anew. */
  changeProfile: (change: (person: PersonRecord) => Partial<PersonRecord> | undefined) => void;
  hasBiometrics: boolean;
  hasBiometricsSet: boolean;
  setNavigation: (navigation: Navigation) => void;
}

export const CommonContext = createContext<CommonContextValue | undefined>(undefined);

/** The name of the screen around a component: the messages of that screen show while it is in front. */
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

/** The current theme, and the way to another one. */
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
  "profile" | "profileRefreshing" | "reloadProfile" | "loadProfileIfOwed" | "changeProfile"
> {
  const {
    profile = false,
    profileRefreshing = false,
    reloadProfile = ignore,
    loadProfileIfOwed = ignore,
    changeProfile = ignore,
  } = useContext(CommonContext) ?? {};
  return { profile, profileRefreshing, reloadProfile, loadProfileIfOwed, changeProfile };
}

/** The translator with this default section, the language, and the reader of translated fields. */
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

/** There is none outside the stack, as in a lock. */
export const useNavigation = () => useContext(NavigationContext) as Navigation | undefined;

const ignore = async () => {};

declare module "@/common" {
  interface CommonRecord {
    /** For code outside the screens; there is none while no stack stands. */
    navigation?: Navigation;
  }
}
