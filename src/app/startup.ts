import { addDebugText, Common, isIOS, settings, type ThemeStyles } from "@/common";
import { Onboarding } from "@/home";
import { restoreLangSetting, type Translator } from "@/i18n";
import { clearCachedFiles } from "@/platform/cache";
import { device } from "@/platform/device";
import { secureStorage } from "@/platform/storage";
import { store } from "@/platform/store";
import { getFontSize, getImageQuality, orientation } from "@/services/display";
import { begunDrafts } from "@/services/drafts";
import { educationTools } from "@/services/education";
import { sleep } from "@/services/http";
import { openLink } from "@/services/links";
import { ownLocation } from "@/services/location";
import type { Destination } from "@/services/routes";
import { restoreSession } from "@/services/session";
import { getStartupInfoEx, getStoredStartupInfo, storeStartupInfo } from "@/services/startup-data";
import { restoreStoredDrafts } from "@/services/stored-drafts";
import { WeatherTools } from "@/weather";
import type { AppLock } from "./lock";
import type { Opening } from "./opening";
import type { Profile } from "./profile";
import type { Shell } from "./shell";

/** The first values of the settings screen. Single settings are stored under their own keys. */
const defaultSettings = {
  daylight_auto: false,
  daylight: "night",
  notifications: true,
  alerts: true,
  articles: false,
  fillings: true,
  omit_events: true,
  all_events: false,
  events_in_range: false,
  events_range: "1",
  events_remind: "codziennie",
  image_quality: 2,
  font_size: 2,
};

declare module "@/common" {
  interface CommonRecord {
    settings: typeof defaultSettings;
    weatherTools: Partial<WeatherTools>;
    canShowTransport: boolean;
    /** Whether the network part of the start-up may run: not before the local part is done, and not twice at a time. */
    startupWithNetworkAllowed?: boolean;
    lastPrepareStarted?: number;
    buildVersion?: string;
    fontSize: number;
    imageQuality: number;
    getThemeStyles: () => ThemeStyles;
    getTheme: () => "day" | "night";
  }
}

const DEBOUNCE = 1000;
/** How long the start waits for the texts of the chosen language. */
const PATIENCE = 5000;
const SLOW = 1000;
const FIRST_SCREEN_TAKES = 500;
const MEMORY_FOR_TRANSPORT = 2 ** 31;

interface Parts {
  fonts: Promise<unknown>;
  lock: AppLock;
  opening: Opening;
  profile: Profile;
  /** Called when the first screen is about to show. Work that it doesn't need can begin. */
  onReady: () => void;
  t: () => Translator;
}

/** Brings the app from its launch to its first screen. */
export class Startup {
  private fonts?: Promise<void>;

  constructor(
    private readonly shell: Shell,
    private readonly parts: Parts,
  ) {}

  /** Runs once. The steps run in parallel; a step that fails is logged, and its default stays. */
  async startup() {
    Common.weatherTools = new WeatherTools();
    Common.getThemeStyles = () => this.shell.state.themeStyles;
    Common.getTheme = () => this.shell.state.theme;

    setTimeout(() => this.shell.setState({ isSlow: true }), SLOW);
    // The first screen waits for the fonts; the requests don't.
    this.fonts = this.step("Loading fonts", () => this.parts.fonts).then(() =>
      this.shell.setState({ fontsLoaded: true }),
    );
    const session = this.step("Retrieving session", restoreSession);
    await Promise.all([
      this.step("Screen orientation lock", () => void this.tryLockScreenOrientation()),
      this.step("Getting Onboarded status", async () => {
        Common.onboarded = await secureStorage.get("ONBOARDED");
        this.shell.setState({ onboarded: Boolean(Common.onboarded) });
        if (!Common.onboarded) Onboarding.preload().catch(() => {});
      }),
      session,
      this.step("Retrieving settings", restoreSettings),
      Promise.race([this.restoreLanguage(), sleep(PATIENCE)]),
      session.then(() =>
        this.step("Ensuring in local authentication", () => this.parts.lock.localAuthentication()),
      ),
      session.then(() =>
        this.step("Taking up what was being written", async () => {
          const place = await restoreStoredDrafts().catch(() => undefined);
          if (place) this.parts.opening.open("form", () => [place.name, place.params] as Destination);
          // A form may hold documents, which are in the cache.
          if (begunDrafts().length === 0)
            this.step("Clearing cache", () => void clearCachedFiles().catch(() => {}));
        }),
      ),
      this.step("Creating OwnLocation tool", () => {
        Common.ownLocation = ownLocation;
      }),
      this.step("Checking device memory for app configuration", () => {
        Common.canShowTransport = isIOS() || device.totalMemory > MEMORY_FOR_TRANSPORT;
      }),
    ]);
    Common.startupWithNetworkAllowed = true;
    // Resets the debounce: Android may recreate the window right after a start.
    Common.lastPrepareStarted = 0;
    this.startupWithNetwork();
  }

  private isLanguageRestored = false;

  /** In a browser the texts have to be loaded. Until then the app is in Polish. */
  restoreLanguage = () =>
    this.step("Retrieving language", async () => {
      if (this.isLanguageRestored) return;
      const lang = await restoreLangSetting();
      // The user may have chosen another language meanwhile.
      if (!Common.currentLang || Common.currentLang === lang.title) this.shell.setState({ lang });
      this.isLanguageRestored = true;
    });

  /**
   * The part of the start-up that needs the network. It runs each time the network comes back, until it has once run
   * from beginning to end; never twice at a time.
   */
  async startupWithNetwork() {
    if (!Common.startupWithNetworkAllowed) return this.startupLog("Network Startup", "Not allowed");
    if (Date.now() - (Common.lastPrepareStarted ?? 0) < DEBOUNCE) return;
    Common.startupWithNetworkAllowed = false;
    Common.lastPrepareStarted = Date.now();
    try {
      await this.step("Network Startup", () => this.runWithNetwork());
    } finally {
      Common.startupWithNetworkAllowed = true;
    }
  }

  private async runWithNetwork() {
    if (!(await Common.checkConnectivity())) {
      this.startupLog("Checking connectivity", "Not connected");
      Common.lastPrepareStarted = 0;
      return;
    }
    this.step("Checking Store version", () => this.checkStoreVersion());
    this.fetchFontSize();
    this.fetchImageQuality();
    // Runs in the background. If the session is over, the city's answer ends it.
    this.parts.profile.loadIfNeeded();
    let prepared = false;
    const answer = this.step("Requesting startup data", async () => {
      const data = await getStartupInfoEx(this.startWithStoredData);
      if (!data) return;
      prepared = Common.connected;
      if (data.suggest_update) this.suggestUpdate();
      Common.startup_data = data;
    });
    if (!(await this.startWithStoredData())) await answer;
    await this.fonts;
    this.shell.setState({ ready: true });
    // The rest would delay the first screen.
    await sleep(FIRST_SCREEN_TAKES);
    this.parts.onReady();
    educationTools.fetchEducationLectionNameFilter();
    await answer;
    this.shell.setState({ prepared });
    if (Common.startup_data.alerts) storeStartupInfo(Common.startup_data);
    // The network may have been away meanwhile.
    this.parts.profile.loadIfNeeded();
    setTimeout(() => this.shell.setState({ visualDebugText: {} }), 4000);
  }

  /**
   * Starts with the stored data of the last start, if there are any; the city's answer replaces them. On a bad
   * connection it may take minutes, and the user may need the ticket now. Also says whether there are data, so that a
   * failure shows no message.
   */
  private startWithStoredData = async () => {
    const kept = !Common.startup_data.alerts && (await getStoredStartupInfo());
    if (kept && !Common.startup_data.alerts) Common.startup_data = kept;
    return Boolean(Common.startup_data.alerts);
  };

  private hasOffered = false;

  async checkStoreVersion() {
    Common.buildVersion = device.version;
    const { updateNeeded, url } = await store.check();
    if (!updateNeeded || this.hasOffered) return;
    this.hasOffered = true;
    this.shell.setState({ offerStoreUpdate: true, offerStoreUrl: url });
  }

  fetchFontSize = async () => {
    Common.fontSize = await getFontSize();
  };

  fetchImageQuality = async () => {
    Common.imageQuality = await getImageQuality();
  };

  private suggestUpdate() {
    const t = this.parts.t();
    Common.setAlert({
      question: t.text("UPDATE_AVAILABLE_QUESTION", "alerts"),
      alertTitle: t.text("UPDATE_AVAILABLE_QUESTION_TITLE", "alerts"),
      alert: false,
      onAlertOK: () => openLink(settings.storePage),
    });
  }

  tryLockScreenOrientation = () => orientation.orientationLockToPortrait().catch(() => {});

  private async step(name: string, work: () => unknown) {
    this.startupLog(name, "Working");
    try {
      await work();
      this.startupLog(name, "Done");
    } catch (error) {
      this.startupLog(name, "Failed");
      addDebugText(`${name}: ${error}`);
    }
  }

  startupLog(step: string, status: string) {
    const { visualDebugText } = this.shell.state;
    if (Common.hooks.visualStartupLog)
      this.shell.setState({ visualDebugText: { ...visualDebugText, [step]: status } });
    if (Common.hooks.logcatStartupLog) console.log(`morvik.startup ${status}`);
  }
}

async function restoreSettings() {
  const stored = await secureStorage.get("SETTINGS");
  try {
    Common.settings = stored ? JSON.parse(stored) : defaultSettings;
  } catch {
    Common.settings = defaultSettings;
  }
  if (!stored) secureStorage.set("SETTINGS", JSON.stringify(defaultSettings));
}
