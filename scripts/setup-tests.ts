import { timeZone } from "../city/morvik/districts";

// In the app, luxon goes by the city's zone.
process.env.TZ = timeZone;
Object.assign(globalThis, { __DEV__: true });

const entries = new Map<string, string>();

/** Where the browser's twin of the storage keeps its texts. */
globalThis.localStorage = {
  getItem: (key: string) => entries.get(key) ?? null,
  setItem: (key: string, value: string) => void entries.set(key, value),
  removeItem: (key: string) => void entries.delete(key),
  clear: () => entries.clear(),
} as Storage;
