import Constants from "expo-constants";
import type { Environment } from "./types";

export const environment: Environment = Constants.expoConfig?.extra?.environment ?? {};

export const openAtStart: { route: string; parameters?: object } | undefined = undefined;

export const offerRoutes = (
  _routes: readonly string[],
  _open: (route: string, parameters?: object) => void,
) => {};

/** The stand-in city's address as an emulator sees it. A build for a real city sets every address. */
export const cityOrigin = environment.CITY_ORIGIN ?? "http://10.0.2.2:8090";
