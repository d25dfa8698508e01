import { store } from "@/platform/store";
import { sleep } from "@/services/http";
import { openLink } from "@/services/links";

const ATTEMPTS = 51;
const PAUSE = 128;

/**
 * Lets the store update the app on the spot. If that doesn't begin, the app's page in the store opens, unless the user has
 * gone elsewhere meanwhile.
 */
export async function installUpdate(storePage: string, isWanted: () => boolean) {
  for (let attempt = 1; attempt <= ATTEMPTS && isWanted(); attempt++) {
    try {
      if (!(await store.check()).updateNeeded) return;
    } catch {
      break;
    }
    try {
      return await store.update();
    } catch {
      await sleep(PAUSE);
    }
  }
  if (isWanted()) await openLink(storePage);
}
