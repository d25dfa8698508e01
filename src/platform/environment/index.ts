import { type Phone, phone } from "../phone";
import type { Environment } from "./types";

/** In a browser nothing is set, so all values are those of the stand-in city. */
export const environment: Environment = {};

const { open, ...parameters } = Object.fromEntries(
  new URLSearchParams(typeof location === "undefined" ? "" : location.search),
);

/** Developers and tests can open any route by the page's address: ?open=Article&id=5 */
export const openAtStart = open
  ? { route: open, parameters: Object.keys(parameters).length ? parameters : undefined }
  : undefined;

/** For developers and tests, in the console: `phone.open("Weather")`. */
export const offerInConsole = (tools: Pick<Phone, "routes" | "open" | "drafts">) => {
  Object.assign(phone, tools);
};

/** The city's servers share the page's address. */
export const cityOrigin = typeof location === "undefined" ? "http://localhost" : location.origin;
