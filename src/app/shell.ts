import { type ThemeStyles, ThemeTool } from "@/common";
import { type LanguageRecord, langDefault } from "@/i18n";
import type { JTRTickets, PersonRecord } from "@/services/session";
import { hasValues } from "@/services/values";
import type { AlertRequest } from "@/ui/balloon";

export interface ShellState {
  /** The start-up has finished. */
  ready: boolean;
  /** The start takes long, so a skeleton of the first screen shows. */
  isSlow: boolean;
  /** The start-up has run with a network from beginning to end. */
  prepared: boolean;
  /** Undefined until it has been read from storage. */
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
  /** The start-up has decided whether to lock. */
  allowRenderByLocalAuth: boolean;
  /** The last app state that the lock has handled. */
  appState?: string;

  /** The phone has no network. The stored ticket, if there is one, is then all that the app shows. */
  offline: boolean;
  showJtr: JTRTickets | false;

  balloon: AlertRequest | false;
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
  visualDebugText: {},
};

/** The state of the whole app. A change is in `state` at once; the root renders it later. */
export class Shell {
  state = atStart;
  private redraw = () => {};

  get isLocked() {
    return this.state.needEnterPin || this.state.needEnterBio;
  }

  setState = (change: Partial<ShellState>) => {
    if (hasValues(this.state, change)) return;
    this.state = { ...this.state, ...change };
    this.redraw();
  };

  /** Used by the root while it is mounted. */
  onChange(redraw: () => void): () => void {
    this.redraw = redraw;
    return () => {
      this.redraw = () => {};
    };
  }
}
