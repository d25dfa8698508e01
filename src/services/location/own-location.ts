import { Common } from "@/common";
import { locationService } from "@/platform/location";
import type { LatLng, MapViewHandle, OwnPositionProps } from "@/platform/map";
import { getCurrentPosition } from "./position";
import { onGPSNoPermissions, tryEnableGPS } from "./service";

/** Whether a map shows where the person is. A screen keeps one for each of its maps. */
export type Tracking = "off" | "starting" | "on";

export interface TrackingOptions {
  tracking: Tracking;
  /** The screen keeps the new value and draws anew. */
  onTracking: (tracking: Tracking) => void;
  /** Most screens move their map there. */
  onPosition: (position: LatLng) => void;
  /** The phone's location service stays off; the screen says what can't be done without it. */
  onServiceOff: () => void;
  whenFocused?: string | false;
  /** Aborted once nobody waits for the position any more. */
  signal?: AbortSignal;
}

const ZOOMED_IN = 360 / 2 ** 15;

/** Shows people where they are on a map. */
export class OwnLocation {
  getMapProperties = (tracking: Tracking): OwnPositionProps => ({
    showsUserLocation: tracking === "on",
    userLocationUpdateInterval: Common.GPSWatchAge,
  });

  panMapToDot = (latitude: number, longitude: number, map: MapViewHandle | null | undefined) =>
    map?.animateToRegion({ latitude, longitude, latitudeDelta: ZOOMED_IN, longitudeDelta: ZOOMED_IN }, 100);

  /** A press while the position is still looked for gives that up. */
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
 * Asks for the phone's location service and the permission, if need be. Whoever refuses is told once what that means: by the
 * screen, if it has something to say about it.
 */
export async function mayLocate({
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

/** Where the person is, if she lets the app know. */
export async function findOwnPosition(
  options: Parameters<typeof mayLocate>[0],
  maximumAge = Common.GPSSingleAge,
): Promise<LatLng | undefined> {
  if (!(await mayLocate(options))) return;
  const position = await getCurrentPosition("findOwnPosition", maximumAge);
  return position ? position.coords : undefined;
}

export const ownLocation = new OwnLocation();
