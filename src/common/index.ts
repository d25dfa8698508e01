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

/** What a map shows first: the city at zoom level 12. */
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
  /** Attempts that a request makes by itself before it asks the person. */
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
 * What is installed while the app runs, and what changes then: all parts reach each other through this one record. The
 * helpers and tables in it are there by name only; code imports them. Whoever installs a member declares it, beside the
 * code that installs it:
 *
 *     declare module "@/common" {
 *       interface CommonRecord { setAlert: (request: AlertRequest) => void }
 *     }
 *
 * Members are read when they are needed, never copied while code loads: they may not be there yet, or change. What is
 * drawn takes them from `useCommon`.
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

export const Common = followed(atLoad as CommonRecord);

/**
 * What a component shows of it: the component is drawn anew when that is another value.
 *
 *     const size = useCommon(({ fontSize }) => fontSize);
 */
export const useCommon = <Value>(select: (common: CommonRecord) => Value): Value =>
  useSyncExternalStore(onChange, () => select(Common));

export function isHooksEnabled() {
  return Object.values(Common.hooks).some(Boolean);
}

/** Whether `key` was given a value, whatever the value. */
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
