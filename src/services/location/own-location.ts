import { locationService } from "@/platform/location";
import type { LatLng, MapViewHandle, OwnPositionProps } from "@/platform/map";
import { GPSSingleAge, GPSWatchAge, getCurrentPosition } from "./position";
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
}

const ZOOMED_IN = 360 / 2 ** 15;

/** Shows people where they are on a map. */
export class OwnLocation {
  /** A switch is changing; until it has, no other one does, on any screen. */
  isWorking = false;

  getMapProperties = (tracking: Tracking): OwnPositionProps => ({
    showsUserLocation: tracking === "on",
    userLocationUpdateInterval: GPSWatchAge,
  });

  panMapToDot = (latitude: number, longitude: number, map: MapViewHandle | null | undefined) =>
    map?.animateToRegion({ latitude, longitude, latitudeDelta: ZOOMED_IN, longitudeDelta: ZOOMED_IN }, 100);

  toggleTrackLocation = async ({ tracking, onTracking, ...options }: TrackingOptions) => {
    if (this.isWorking) return;
    if (tracking !== "off") return onTracking("off");
    this.isWorking = true;
    onTracking("starting");
    let isOn = false;
    try {
      const position = await findOwnPosition(options);
      if (position) options.onPosition(position);
      isOn = Boolean(position);
    } finally {
      // Whether the screen still stands or not, the next press counts.
      this.isWorking = false;
      onTracking(isOn ? "on" : "off");
    }
  };
}

/** Where the person is, after asking for the location service and the permission if need be. */
export async function findOwnPosition(
  { onServiceOff, whenFocused }: Pick<TrackingOptions, "onServiceOff" | "whenFocused">,
  maximumAge = GPSSingleAge,
): Promise<LatLng | undefined> {
  const service = await tryEnableGPS({ allowUnifiedError: true });
  if (!service.status) {
    onServiceOff();
    return;
  }
  if (!(await locationService.askPermission())) {
    onGPSNoPermissions(false, whenFocused);
    return;
  }
  const position = await getCurrentPosition("findOwnPosition", maximumAge);
  return position ? position.coords : undefined;
}

export const ownLocation = new OwnLocation();
