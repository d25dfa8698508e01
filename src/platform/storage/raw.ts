import type { RawStore } from "./types";

const inPage = (prefix: string, longest: number): RawStore => ({
  longest,
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
});

/** For development only: a browser has no secure storage. */
export const rawSecure = inPage("secure:", 2_000);
export const rawPlain = inPage("plain:", 1_000_000);
