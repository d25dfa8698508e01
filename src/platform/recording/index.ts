import type { Recording } from "./types";

export type { PrivateView } from "./types";

/** The browser is only for development and tests, which aren't recorded. */
export const recording: Recording = {
  start() {},
  tagScreenName() {},
  logEvent() {},
  occlude() {},
};
