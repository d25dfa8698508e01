import type { Recording } from "./types";

export type { PrivateView } from "./types";

/** Pages are for developers and tests, who aren't recorded. */
export const recording: Recording = {
  start() {},
  tagScreenName() {},
  logEvent() {},
  occlude() {},
};
