import { requests, type WhenFocused } from "./client";

export const weather = {
  get: (whenFocused: WhenFocused) => requests.get(whenFocused, "/weather/list"),
};

/** The bathing places. */
export const pools = {
  get: (whenFocused: WhenFocused) => requests.get(whenFocused, "/weather/pools"),
};
