import { useSyncExternalStore } from "react";
import { followed, onChange } from "./followed";
import * as helpers from "./helpers";
import { offered } from "./offered";
import * as tables from "./tables";

export { followed } from "./followed";
export * from "./helpers";
export { cityRegion, settings } from "./settings";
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

const atLoad = {
  /** The server variant that requests ask for. */
  debugSrv: 0,
  debugText: "",
  forceSkeletons: false,
  /** How often a request is tried before the user is asked. */
  networkRetries: 3,
  connected: false,
  consoleOptions: { logRendersToConsole: false },
  hooks,
  ...tables,
  ...helpers,
  ...offered,
  isHooksEnabled,
  addDebugText,
  addDebugTextSpaced,
  isLoggedIn,
};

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

/** The debug view keeps as much: while a position is followed, a line comes every two seconds. */
const LONGEST_DEBUG_TEXT = 50_000;

/** A line for the hidden debug view. */
export function addDebugText(text: string) {
  Common.debugText = `${Common.debugText}${text}\n`.slice(-LONGEST_DEBUG_TEXT);
}

export function addDebugTextSpaced(text: string) {
  addDebugText(`\n${text}\n`);
}
