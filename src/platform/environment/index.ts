import { phone } from "../phone";
import type { Environment } from "./types";

/** A page was given nothing and takes the stand-in city's values. */
export const environment: Environment = {};

const { open, ...parameters } = Object.fromEntries(
  new URLSearchParams(typeof location === "undefined" ? "" : location.search),
);

/** Developers and tests open any route by the page's address: ?open=Article&id=5 */
export const openAtStart = open
  ? { route: open, parameters: Object.keys(parameters).length ? parameters : undefined }
  : undefined;

/** Lets developers and tests go anywhere from the page's console: `phone.open("Weather")`. */
export const offerRoutes = (
  routes: readonly string[],
  open: (route: string, parameters?: object) => void,
) => {
  Object.assign(phone, { routes, open });
};

/** The city's servers share the page's address. */
export const cityOrigin = typeof location === "undefined" ? "http://localhost" : location.origin;
