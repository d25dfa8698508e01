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
  hasBiometrics: boolean;
  hasBiometricsSet: boolean;
  setNavigation: (navigation: Navigation) => void;
}

const ignore = async () => {};

export const CommonContext = createContext<CommonContextValue>({
  lang: langDefault,
  setLang: ignore,
  theme: "night",
  themeStyles: new ThemeTool().getThemeStyles(),
  setTheme: ignore,
  hasBiometrics: false,
  hasBiometricsSet: false,
  setNavigation: ignore,
});

/** `error` has the key of its message, as that of an answer. */
export interface Reloaded {
  error?: Error;
}

/** The signed-in person. A context of its own: it is loaded often, and all that shows a text uses the other one. */
export interface ProfileContextValue {
  profile: PersonRecord | false;
  profileRefreshing: boolean;
  reloadProfile: (done?: (person: PersonRecord) => void) => Promise<Reloaded>;
  /** Loads the record only if it is missing or may be out of date. */
  loadProfileIfNeeded: () => void;
  /** Changes the record on all screens at once, before the city sends the new one. */
  changeProfile: (change: (person: PersonRecord) => Partial<PersonRecord> | undefined) => void;
}

export const ProfileContext = createContext<ProfileContextValue>({
  profile: false,
  profileRefreshing: false,
  reloadProfile: async () => ({}),
  loadProfileIfNeeded: ignore,
  changeProfile: ignore,
});

export const useProfile = () => useContext(ProfileContext);

/** The name of the screen around a component. Its messages show only while that screen is in front. */
export const ScreenName = createContext("");

export interface Langs<Default extends Section = never> {
  t: Translator<Default>;
  lang: LanguageRecord;
  setLang: CommonContextValue["setLang"];
  /** The record's field in the interface language. */
  tf: <Row>(record: Row, field: keyof Row & string) => string | undefined;
}

export const useCurrentTheme = (): Pick<CommonContextValue, "theme" | "themeStyles" | "setTheme"> =>
  useContext(CommonContext);

/** Whether the phone has a sensor for fingers or faces, and whether one has been enrolled. */
export const useBiometrics = (): Pick<CommonContextValue, "hasBiometrics" | "hasBiometricsSet"> =>
  useContext(CommonContext);

/** The translator with this default section, the language, and `tf` for fields of records. */
export function useLang<Default extends Section = never>(section?: Default): Langs<Default> {
  const { lang, setLang } = useContext(CommonContext);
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

declare module "@/common" {
  interface CommonRecord {
    /** For code outside the screens. Undefined while there is no stack. */
    navigation?: Navigation;
  }
}
