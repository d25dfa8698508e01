import type { AlertKey } from "@/i18n";
import { locationService } from "@/platform/location";
import { say } from "../say";

interface Options {
  /** If the service stays off, a message says so. */
  allowUnifiedError?: boolean;
  /** A message of a screen gives way to what that has to say itself. */
  whenFocused?: string | false;
}

/** Makes sure that the phone's location service is on; the system asks the person if need be. */
export async function tryEnableGPS({ allowUnifiedError, whenFocused }: Options = {}) {
  try {
    return { status: true as const, result: await locationService.switchOn() };
  } catch (result) {
    if (allowUnifiedError)
      await say("SERVICE_LOCATION_ERROR", {
        whenFocused,
        alertTag: "service-location-uni",
        alertDoNotShowAgain: true,
      });
    return { status: false as const, result };
  }
}

/** The service stays off: what the screen can't do without it. Whoever silences the message does so for all with its tag. */
export const sayServiceIsOff = (alert: AlertKey, alertTag: string, whenFocused: string) =>
  say(alert, { whenFocused, alertTag, alertDoNotShowAgain: true });

export const onGPSNoPermissions = (
  onClose: (() => void) | false = false,
  whenFocused: string | false = false,
) =>
  say("PERMISSIONS_LOCATION_ERROR", {
    whenFocused,
    alertTag: "permissions-location-uni",
    alertDoNotShowAgain: true,
    onAlertClose: onClose,
  });
