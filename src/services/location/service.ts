import type { AlertKey } from "@/i18n";
import { locationService } from "@/platform/location";
import { say } from "../say";

interface Options {
  /** Shows a message if the service stays off. */
  allowUnifiedError?: boolean;
  /** The name of the screen that the message belongs to. */
  whenFocused?: string | false;
}

/** Turns the phone's location service on; the system asks the user if need be. */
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

/**
 * Says what the screen can't do while the service is off. "Don't show again" holds for all messages with the same tag.
 */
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
