import { pictures } from "@assets/pictures";
import { DateTime } from "luxon";
import { Dimensions, type ImageSourcePropType } from "react-native";
import { secureStorage } from "@/platform/storage";
import { settings } from "./settings";
import { tables } from "./tables";

export { settings } from "./settings";
export { type Gradient, type ThemeName, type ThemeStyles, ThemeTool } from "./theme";

/** Aids for developers; none of them is a feature, and all are off. */
const hooks = {
  fastLockHook: false,
  forcedPlantTreeEnabledHook: false,
  parkingSeparateEnabledHook: false,
  transportGPStest: false,
  transportOnAllRAMs: false,
  logAPICalls: false,
  hookEntryCardSubmitV2: false,
  hideMain: false,
  logcatStartupLog: false,
  visualStartupLog: false,
  visualScreensLog: false,
};

const atLoad = {
  baseUrl: settings.web,
  proxyURL: settings.api,
  transportURL: settings.transport,
  srodowiskoUrl: settings.environmentService,
  translateServerAccessToken: settings.translationToken,
  transportServerAccessToken: settings.transportToken,
  /** The server variant that requests ask for. */
  debugSrv: 0,
  forcePng: true,
  package: settings.androidPackage,
  debugText: "",
  forceSkeletons: false,
  /** Attempts that a request makes by itself before it asks the person. */
  networkRetries: 3,
  daylight: "night",
  lastTimeBackPressed: 0,
  connected: false,
  IOSMarkerSize: 50,
  consoleOptions: { logRendersToConsole: false },
  /** What a map shows first: the city at zoom level 12. */
  region: { ...settings.mapCentre, latitudeDelta: 360 / 2 ** 12, longitudeDelta: 360 / 2 ** 12 },
  hooks,
  svg: {} as Record<string, undefined>,
  ...scalingAtLoad(),
  ...tables,

  isHooksEnabled: () => Object.values(Common.hooks).some(Boolean),
  isIOS: () => false,
  isImageMarkers: () => false,
  /** A picture that can be drawn: a server's record without an address gives the neutral one. */
  prepareImageSource: (source: ImageSourcePropType | { uri?: string } | string | null | undefined | false) =>
    !source || (typeof source === "object" && !("uri" in source && source.uri) && !Array.isArray(source))
      ? pictures["placeholder/event"]
      : source,
  addDebugText(text: string) {
    Common.debugText += `${text}\n`;
  },
  addDebugTextSpaced(text: string) {
    Common.debugText += `\n${text}\n\n`;
  },
  /** "DD.MM.YYYY" of today and the two days after it as a word; any other text as it is. */
  dateToWord(text: string): string {
    const days = ["Dziś", "Jutro", "Pojutrze"];
    return (
      days.find((_, ahead) => DateTime.now().plus({ days: ahead }).toFormat("dd.MM.yyyy") === text) ?? text
    );
  },
  getSecureStoreItemAsyncSafe: (key: string): Promise<string | null> => secureStorage.get(key),
  getMonthNumFromTS: (seconds: number) => DateTime.fromSeconds(seconds).month - 1,
  getYear: (seconds: number) => DateTime.fromSeconds(seconds).toFormat("yyyy"),
  getDay: (seconds: number) => DateTime.fromSeconds(seconds).toFormat("dd"),
  capitalize: (value: unknown) =>
    typeof value === "string" ? value.charAt(0).toUpperCase() + value.slice(1) : "",
  /** Whether `key` was given a value, whatever the value. */
  isLoggedIn: () => Common.key !== undefined && Common.key !== null,
};

function scalingAtLoad() {
  const { width, height } = Dimensions.get("window");
  if (width <= 600) return { scaleEnabled: false, scale: 1, scaleWidth: width, scaleHeight: height };
  const scale = width / 600;
  return { scaleEnabled: true, scale, scaleWidth: 600, scaleHeight: height / scale };
}

type AtLoad = typeof atLoad;

/**
 * The one record through which all parts of the app reach each other. It begins with settings, tables and a few
 * helpers. Whoever installs a member later declares it, beside the code that installs it:
 *
 *     declare module "@/common" {
 *       interface CommonRecord { ownLocation: OwnLocation }
 *     }
 *
 * Members are read when they are needed, never copied while code loads: they may not be there yet, or change.
 */
export interface CommonRecord extends AtLoad {
  /** The session; there is one while `key` is set. */
  key?: string | null;
  token?: string | null;
  user_id?: string | null;
  /** The lock. */
  pin?: string | false | null;
  bio?: boolean;
  /** 0 either way of unlocking, 1 the person chooses, 2 biometrics and then the PIN. */
  bioMode?: number;
}

export const Common = atLoad as CommonRecord;
