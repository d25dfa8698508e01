import { Common } from "@/common";
import { locationService } from "@/platform/location";
import type { LatLng, MapViewHandle, OwnPositionProps } from "@/platform/map";
import { getCurrentPosition } from "./position";
import { onGPSNoPermissions, tryEnableGPS } from "./service";

/** Whether a map shows the user's position. Each map has its own value. */
export type Tracking = "off" | "starting" | "on";

export interface TrackingOptions {
  tracking: Tracking;
  /** Called with the new value, which the screen keeps. */
  onTracking: (tracking: Tracking) => void;
  /** Called when the position is found. Most screens move their map there. */
  onPosition: (position: LatLng) => void;
  /** Called when the phone's location service stays off. The screen then shows its own message. */
  onServiceOff: () => void;
  whenFocused?: string | false;
  /** Aborted when the screen doesn't wait for the position any more. */
  signal?: AbortSignal;
}

const ZOOMED_IN = 360 / 2 ** 15;

/** Shows the user's position on a map. */
export class OwnLocation {
  getMapProperties = (tracking: Tracking): OwnPositionProps => ({
    showsUserLocation: tracking === "on",
    userLocationUpdateInterval: Common.GPSWatchAge,
  });

  panMapToDot = (latitude: number, longitude: number, map: MapViewHandle | null | undefined) =>
    map?.animateToRegion({ latitude, longitude, latitudeDelta: ZOOMED_IN, longitudeDelta: ZOOMED_IN }, 100);

  /** Turns it on or off. A press while it is still starting turns it off. */
  toggleTrackLocation = async ({ tracking, onTracking, signal, ...options }: TrackingOptions) => {
    if (tracking !== "off") return onTracking("off");
    onTracking("starting");
    const position = await findOwnPosition(options).catch(() => undefined);
    if (signal?.aborted) return;
    if (position) options.onPosition(position);
    onTracking(position ? "on" : "off");
  };
}

/**
 * Asks the user to turn on the location service and to allow its use, if need be. A refusal is answered with one
 * message: by `onServiceOff`, if it is given.
 */
export async function askToLocate({
  onServiceOff,
  whenFocused,
}: Partial<Pick<TrackingOptions, "onServiceOff" | "whenFocused">>): Promise<boolean> {
  const service = await tryEnableGPS({ allowUnifiedError: !onServiceOff, whenFocused });
  if (!service.status) {
    onServiceOff?.();
    return false;
  }
  const isAllowed = await locationService.askPermission();
  if (!isAllowed) await onGPSNoPermissions(false, whenFocused);
  return isAllowed;
}

/** The user's position, if the app may know it. */
export async function findOwnPosition(
  options: Parameters<typeof askToLocate>[0],
  maximumAge = Common.GPSSingleAge,
): Promise<LatLng | undefined> {
  if (!(await askToLocate(options))) return;
  const position = await getCurrentPosition("findOwnPosition", maximumAge);
  return position ? position.coords : undefined;
}

export const ownLocation = new OwnLocation();
