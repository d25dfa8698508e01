import { rawPlain, rawSecure } from "./raw";
import { orderedStore } from "./store";

/** For the session, the lock and the user's settings. */
export const secureStorage = orderedStore(rawSecure);
/** For caches and lists that may be large and hold nothing secret. */
export const plainStorage = orderedStore(rawPlain);
