import { requests, type WhenFocused } from "./client";

export const education = {
  getLectionNameFilter: (whenFocused: WhenFocused) => requests.get(whenFocused, "/education/filter"),
};
