import { Common } from "@/common";
import { sinceBoot } from "@/platform/clock";

/**
 * Call this before a system prompt, the camera or a picker opens. It puts the app in the background; the return must
 * not lock it.
 */
export function doNotLockNow() {
  const now = sinceBoot();
  Common.lastTimeFingerprintAsked = now;
  Common.needSkipLocalAuthentication = now;
}
