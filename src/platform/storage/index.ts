import type { StoredName } from "./names";
import { rawPlain, rawSecure } from "./raw";
import { orderedStore } from "./store";

export { storedFile } from "./file";
export { type IdList, personal, type StoredName } from "./names";

/** For what is secret, the user's settings, and short lists. */
export const secureStorage = orderedStore(rawSecure);
/** For caches and lists that may be large and hold nothing secret. */
export const plainStorage = orderedStore(rawPlain);

/** A record from `plainStorage`, or null if there is none that can be read. */
export async function readPlain<Value>(key: StoredName): Promise<Value | null> {
  try {
    return JSON.parse((await plainStorage.get(key)) ?? "null");
  } catch {
    return null;
  }
}
