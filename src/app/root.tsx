import { fonts } from "@assets/fonts";
import { Settings } from "luxon";
import { Component, type ReactNode } from "react";
import { AppState, KeyboardAvoidingView, StyleSheet, View } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from "react-native-safe-area-context";
import { Common, settings, type ThemeName, ThemeTool } from "@/common";
import { type LanguageRecord, makeTranslator, setLangSetting, translateDefault, withTexts } from "@/i18n";
import { cover } from "@/platform/cover";
import { offerInConsole } from "@/platform/environment";
import { loadFonts } from "@/platform/fonts";
import { GestureRoot } from "@/platform/gesture-root";
import { onNetworkChange } from "@/platform/network";
import { keepSplash } from "@/platform/splash";
import { secureStorage } from "@/platform/storage";
import { SystemBars } from "@/platform/system-bars";
import { api } from "@/services/api";
import {
  CommonContext,
  type CommonContextValue,
  ProfileContext,
  type ProfileContextValue,
} from "@/services/context";
import { begunDrafts } from "@/services/drafts";
import { GpsTool } from "@/services/location";
import { NotificationsTools } from "@/services/notifications";
import type { Destination } from "@/services/routes";
import { onSession } from "@/services/session";
import { removeStoredDrafts, storeDrafts } from "@/services/stored-drafts";
import { CommonTools } from "@/services/tools";
import { hasValues } from "@/services/values";
import { AlertBalloon, preloadBalloonFlags } from "@/ui/balloon";
import { isMediaOpen, onMediaChange } from "@/ui/media";
import { onBackIn } from "@/ui/screen/back";
import { coverStack } from "@/ui/screen/in-front";
import { Alerts } from "./alerts";
import { ScreenAnalytics } from "./analytics";
import { closeScreens } from "./close-screens";
import { DebugOverlay } from "./debug";
import { Layers } from "./layers";
import { AppLock } from "./lock";
import { NetworkStateTools } from "./network";
import { Opening } from "./opening";
import { Profile } from "./profile";
import { Push } from "./push";
import { stackItems } from "./routes";
import { setScaling } from "./scaling";
import { Shell } from "./shell";
import { Startup } from "./startup";

declare module "@/common" {
  interface CommonRecord {
    translateDefault: typeof translateDefault;
  }
}
Common.translateDefault = translateDefault;

// Otherwise luxon asks for the phone's language at the start, which is slow. Only the clock of the card needs it.
Settings.defaultLocale = "pl";

// luxon reads and writes times in the city's zone, wherever the phone is. Converting is slow, and needless where the
// clocks show the same as in the city. Asking for the name of the phone's zone is slow too.
const { winter, summer } = settings.minutesAhead;
const minutesAhead = (month: number) => -new Date(2026, month).getTimezoneOffset();
if (minutesAhead(0) !== winter || minutesAhead(6) !== summer) Settings.defaultZone = settings.timeZone;

// Hidden again by `Layers`, once there is something to see.
keepSplash();

/** Requested first, so that they load while the rest of the code runs. */
const loadedFonts = loadFonts(fonts);

/** The root of the app: creates the services, holds the state that all screens share, and draws the layers. */
export class AppRoot extends Component {
  private readonly themeTool = new ThemeTool();
  private readonly shell = new Shell();
  private addToScreensLog?: (name: string) => void;
  private ends: (() => void)[] = [];

  private readonly alerts = new Alerts(this.shell);
  private readonly opening = new Opening(this.shell);
  private readonly lock = new AppLock(this.shell, this.opening);
  private readonly profile = new Profile(this.shell, this.lock, this.opening);
  private readonly push = new Push(this.opening);
  private readonly startupTool: Startup;
  private readonly networkStateTools: NetworkStateTools;

  constructor(props: object) {
    super(props);
    setScaling(undefined);
    const t = () => makeTranslator("main", this.shell.state.lang.text);
    this.startupTool = new Startup(this.shell, {
      fonts: loadedFonts,
      t,
      lock: this.lock,
      opening: this.opening,
      profile: this.profile,
      onReady: () => this.push.register(),
    });
    new GpsTool();
    new ScreenAnalytics({ getAddToScreensLog: () => this.addToScreensLog });
    Common.setScreenName(String(stackItems[0]?.[2]));
    this.networkStateTools = new NetworkStateTools(this.shell, {
      alerts: this.alerts,
      t,
      onConnected: this.retryFailed,
    });
    Common.checkConnectivity = this.networkStateTools.checkConnectivity;
    Common.errorNetworkRetry = this.networkStateTools.errorNetworkRetry;
    this.ends.push(this.alerts.install());
    offerInConsole({
      routes: stackItems.map(([name]) => name),
      open: (...to) => Common.navigation?.navigate(...(to as Destination)),
      drafts: begunDrafts,
    });
    Common.tools = new CommonTools();
    Common.API = api;
  }

  /** Called when the network or the app comes back: repeats what has failed. */
  private readonly retryFailed = () => {
    this.startupTool.restoreLanguage();
    const { ready, prepared } = this.shell.state;
    if (ready) this.profile.loadIfNeeded();
    new NotificationsTools().sendUnsent();
    if (!prepared) this.startupTool.startupWithNetwork();
  };

  private readonly onAppState = (state: string) => {
    this.lock.onAppState(state);
    coverStack("another app", state === "background");
    if (state === "background") storeDrafts();
    if (state !== "active") return;
    cover.remove();
    removeStoredDrafts();
    this.retryFailed();
    this.push.registerIfAllowed();
  };

  componentDidMount() {
    const appState = AppState.addEventListener("change", this.onAppState);
    // Android may have recreated the window and reported the return before this listener existed.
    if (AppState.currentState === "active") {
      coverStack("another app", false);
      cover.remove();
    }
    // Android may make the window anew: what isn't ended here goes on for ever, beside that of the next root.
    this.ends.push(
      this.shell.onChange(() => this.forceUpdate()),
      onSession("begins", this.profile.load),
      onSession("ends", this.profile.forget),
      onSession("ends", () => this.lock.open()),
      onNetworkChange(this.networkStateTools.handleConnectivityChange),
      () => appState.remove(),
      this.push.listen(),
      // For a screen that has failed or isn't loaded yet. All others come later, and the latest handler runs first.
      onBackIn(
        {},
        () => Common.navigation?.goBack(),
        () => Boolean(Common.navigation?.canGoBack()),
      ),
      onSession("begins", () => new NotificationsTools().trySyncOnLogin()),
      // Tells the city that this phone has no user now, so that it gets no more private notifications.
      onSession("ends", () => new NotificationsTools().trySubscriptionUpdate()),
      onSession("ends", closeScreens),
      onMediaChange(this.setScaling),
    );
    this.startupTool.startup();
    preloadBalloonFlags();
    secureStorage.get("SETTINGS.theme").then(this.setTheme);
  }

  componentWillUnmount() {
    for (const end of this.ends) end();
  }

  setTheme = async (name: string | null) => {
    const theme = (name || "night") as ThemeName;
    if (theme !== this.shell.state.theme)
      this.shell.setState({ theme, themeStyles: this.themeTool.getThemeStyles(theme) });
    await secureStorage.set("SETTINGS.theme", theme).catch(() => {});
  };

  private chosenLang?: LanguageRecord;

  /** Changes the language once its texts are loaded; in a browser that needs a request. */
  setLang = async (chosen: LanguageRecord): Promise<void> => {
    this.chosenLang = chosen;
    const lang = await withTexts(chosen).catch(() => undefined);
    // The user may have chosen another language meanwhile.
    if (this.chosenLang !== chosen) return;
    if (lang) {
      setLangSetting(lang.title);
      this.shell.setState({ lang });
    } else if (await this.networkStateTools.errorNetworkRetry()) return this.setLang(chosen);
  };

  /** The safe area as last laid out. */
  private safeArea?: { width: number; height: number };

  private readonly setScaling = () => {
    const { width, height } = this.safeArea ?? {};
    // A picture may be viewed with the phone turned. The screens below keep their size until it is upright again.
    if (isMediaOpen() || !setScaling(width && height ? { width, height } : undefined)) return;
    // Screens read their sizes while rendering, so all of them have to render again.
    this.shared = undefined;
    this.forceUpdate();
  };

  private shared?: CommonContextValue;
  private person?: ProfileContextValue;

  render() {
    const { state } = this.shell;
    const { balloon, theme, themeStyles } = state;
    this.shared = unlessSame(this.shared, {
      lang: state.lang,
      setLang: this.setLang,
      theme,
      themeStyles,
      setTheme: this.setTheme,
      hasBiometrics: state.hasBiometrics,
      hasBiometricsSet: state.hasBiometricsSet,
      setNavigation: this.opening.setNavigation,
    });
    this.person = unlessSame(this.person, {
      profile: state.profile,
      profileRefreshing: state.profileRefreshing,
      reloadProfile: this.profile.reloadProfile,
      loadProfileIfNeeded: this.profile.loadIfNeeded,
      changeProfile: this.profile.changeProfile,
    });
    return (
      <CommonContext.Provider value={this.shared}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <SystemBars isLight={theme === "day"} />
          <SafeAreaView style={[styles.full, { backgroundColor: themeStyles.shapes.backgroundColor }]}>
            <View
              style={styles.full}
              onLayout={({ nativeEvent: { layout } }) => {
                this.safeArea = layout;
                this.setScaling();
              }}
            >
              <AboveKeyboard>
                <ProfileContext value={this.person}>
                  <Layers shell={this.shell} lock={this.lock} opening={this.opening}>
                    {balloon && state.fontsLoaded && (
                      <AlertBalloon
                        request={balloon}
                        onClose={this.alerts.onClose}
                        onConfirm={this.alerts.onConfirm}
                      />
                    )}
                  </Layers>
                </ProfileContext>
              </AboveKeyboard>
            </View>
          </SafeAreaView>
          <DebugOverlay steps={state.visualDebugText} onLog={(add) => (this.addToScreensLog = add)} />
        </SafeAreaProvider>
      </CommonContext.Provider>
    );
  }
}

/** Gives the earlier record while nothing in it has changed, so that screens don't render again. */
const unlessSame = <Value extends object>(before: Value | undefined, now: Value): Value =>
  before && hasValues(before, now) ? before : now;

function AboveKeyboard({ children }: { children: ReactNode }) {
  // The keyboard is measured from the top of the screen, this view from below the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView style={styles.full} behavior="padding" keyboardVerticalOffset={top}>
      <GestureRoot>{children}</GestureRoot>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ full: { flex: 1, overflow: "hidden" } });
