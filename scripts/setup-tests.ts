import { timeZone } from "@/common/districts";

// As in the app, luxon uses the city's zone.
process.env.TZ = timeZone;
Object.assign(globalThis, { __DEV__: true });

const entries = new Map<string, string>();

/** The storage of `platform/storage/raw.ts`. */
globalThis.localStorage = {
  getItem: (key: string) => entries.get(key) ?? null,
  setItem: (key: string, value: string) => void entries.set(key, value),
  removeItem: (key: string) => void entries.delete(key),
  clear: () => entries.clear(),
} as Storage;
