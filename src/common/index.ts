import { useSyncExternalStore } from "react";
import { Dimensions } from "react-native";
import { secureStorage } from "@/platform/storage";
import { followed, onChange } from "./followed";
import * as helpers from "./helpers";
import { settings } from "./settings";
import * as tables from "./tables";

export { followed } from "./followed";
export * from "./helpers";
export { settings } from "./settings";
export * from "./tables";
export { type ThemeName, type ThemeStyles, ThemeTool } from "./theme";

/** Switches for developers. All of them are off. */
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

/** The first region of a map: the city at zoom level 12. */
export const cityRegion = {
  ...settings.mapCentre,
  latitudeDelta: 360 / 2 ** 12,
  longitudeDelta: 360 / 2 ** 12,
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
  /** How often a request is tried before the user is asked. */
  networkRetries: 3,
  daylight: "night",
  lastTimeBackPressed: 0,
  connected: false,
  IOSMarkerSize: 50,
  consoleOptions: { logRendersToConsole: false },
  region: cityRegion,
  hooks,
  svg: {} as Record<string, undefined>,
  ...scalingAtLoad(),
  ...tables,
  ...helpers,
  getSecureStoreItemAsyncSafe: (key: string): Promise<string | null> => secureStorage.get(key),
  isHooksEnabled,
  addDebugText,
  addDebugTextSpaced,
  isLoggedIn,
};

function scalingAtLoad() {
  const { width, height } = Dimensions.get("window");
  if (width <= 600) return { scaleEnabled: false, scale: 1, scaleWidth: width, scaleHeight: height };
  const scale = width / 600;
  return { scaleEnabled: true, scale, scaleWidth: 600, scaleHeight: height / scale };
}

type AtLoad = typeof atLoad;

/**
 * Holds what is installed or changes while the app runs, so that all parts can reach it. Its helpers and tables are
 * also exported: import them. Code that installs a member declares it in the same file:
 *
 *     declare module "@/common" {
 *       interface CommonRecord { setAlert: (request: AlertRequest) => void }
 *     }
 *
 * Read a member when you need it, and never copy it while a module loads: it may not be there yet, or change.
 * Components use `useCommon`.
 */
export interface CommonRecord extends AtLoad {
  /** The session; there is one while `key` is set. */
  key?: string | null;
  token?: string | null;
  user_id?: string | null;
  /** The lock. */
  pin?: string | false | null;
  bio?: boolean;
  /** 0: either way unlocks, 1: the user chooses, 2: biometrics, then the PIN. */
  bioMode?: number;
}

export const Common = followed(atLoad as CommonRecord);

/**
 * Reads a value of `Common` in a component, which renders again when the value changes.
 *
 *     const size = useCommon(({ fontSize }) => fontSize);
 */
export const useCommon = <Value>(select: (common: CommonRecord) => Value): Value =>
  useSyncExternalStore(onChange, () => select(Common));

export function isHooksEnabled() {
  return Object.values(Common.hooks).some(Boolean);
}

/** Whether `key` has been set, even to an empty text. */
export function isLoggedIn() {
  return Common.key !== undefined && Common.key !== null;
}

/** A line for the hidden debug view. */
export function addDebugText(text: string) {
  Common.debugText += `${text}\n`;
}

export function addDebugTextSpaced(text: string) {
  Common.debugText += `\n${text}\n\n`;
}
