import Constants from "expo-constants";
import type { Phone } from "../phone";
import type { Environment } from "./types";

export const environment: Environment = Constants.expoConfig?.extra?.environment ?? {};

export const openAtStart: { route: string; parameters?: object } | undefined = undefined;

export const offerInConsole = (_tools: Pick<Phone, "routes" | "open" | "drafts">) => {};

/** The stand-in city's address as an emulator sees it. A build for a real city sets every address. */
export const cityOrigin = environment.CITY_ORIGIN ?? "http://10.0.2.2:8090";
