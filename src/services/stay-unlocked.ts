import { Common } from "@/common";
import { sinceBoot } from "@/platform/clock";

/**
 * Before the app hands over to a prompt, the camera or a picker. For the phone it is in the background while that shows;
 * coming back must not lock the app.
 */
export function doNotLockNow() {
  const now = sinceBoot();
  Common.lastTimeFingerprintAsked = now;
  Common.needSkipLocalAuthentication = now;
}
