import { type ThemeStyles, ThemeTool } from "@/common";
import { type LanguageRecord, langDefault } from "@/i18n";
import type { Navigation } from "@/services/context";
import type { JTRTickets, PersonRecord } from "@/services/session";
import type { AlertRequest } from "@/ui/balloon";

export interface ShellState {
  /** The start-up has finished. */
  ready: boolean;
  /** The first screen is a while in coming: a picture of it shows till then. */
  isSlow: boolean;
  /** It ran while the phone was online. */
  prepared: boolean;
  /** Unset until the phone has told. */
  onboarded?: boolean;
  fontsLoaded: boolean;
  offerStoreUpdate: boolean;
  offerStoreUrl: string;

  theme: "day" | "night";
  themeStyles: ThemeStyles;
  lang: LanguageRecord;

  profile: PersonRecord | false;
  profileRefreshing: boolean;

  hasBiometrics: boolean;
  hasBiometricsSet: boolean;
  needEnterPin: boolean;
  needEnterBio: boolean;
  /** The lock decision of the start-up has been taken. */
  allowRenderByLocalAuth: boolean;
  /** The app's last state that the lock looked at. */
  appState?: string;

  /** The phone has no network; then the cached ticket, if there is one, is all that the app shows. */
  offline: boolean;
  showJtr: JTRTickets | false;

  /** The stack's navigation object, while a stack stands and its first screen has handed it over. */
  navigation?: Navigation;
  balloon: AlertRequest | false;
  safeLayoutWidth?: number;
  safeLayoutHeight?: number;
  displayNoneForApp: boolean;
  visualDebugText: Record<string, string>;
}

const atStart: ShellState = {
  ready: false,
  isSlow: false,
  prepared: false,
  fontsLoaded: false,
  offerStoreUpdate: false,
  offerStoreUrl: "",
  theme: "night",
  themeStyles: new ThemeTool().getThemeStyles("night"),
  lang: langDefault,
  profile: false,
  profileRefreshing: false,
  hasBiometrics: false,
  hasBiometricsSet: false,
  needEnterPin: false,
  needEnterBio: false,
  allowRenderByLocalAuth: false,
  offline: false,
  showJtr: false,
  balloon: false,
  displayNoneForApp: false,
  visualDebugText: {},
};

/**
 * The state of the whole app, which the root draws. Whoever changes it finds the change in `state` at once; drawing
 * follows when it follows.
 */
export class Shell {
  state = atStart;
  private redraw = () => {};

  setState = (change: Partial<ShellState>) => {
    const names = Object.keys(change) as (keyof ShellState)[];
    if (names.every((name) => this.state[name] === change[name])) return;
    this.state = { ...this.state, ...change };
    this.redraw();
  };

  /** The root asks to be told of changes while it is mounted. */
  onChange(redraw: () => void): () => void {
    this.redraw = redraw;
    return () => {
      this.redraw = () => {};
    };
  }
}
