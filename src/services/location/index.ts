import { Common } from "@/common";
import { getAddressByCoordsOSM, getCoordsByAddressOSM } from "./addresses";
import type { OwnLocation } from "./own-location";
import { getCurrentPosition, watchPosition } from "./position";

export type { Place } from "./addresses";
export { OwnLocation, type Tracking, type TrackingOptions } from "./own-location";
export { onGPSNoPermissions, tryEnableGPS } from "./service";

const members = {
  /** Milliseconds that a position may be old, asked for once or watched. */
  GPSSingleAge: 30_000,
  GPSWatchAge: 2000,
  getCurrentPosition,
  watchPosition,
  getAddressByCoordsOSM,
  getCoordsByAddressOSM,
};

type Members = typeof members;

declare module "@/common" {
  interface CommonRecord extends Members {
    ownLocation: OwnLocation;
  }
}

/** Positions and addresses for all screens. */
export class GpsTool {
  constructor() {
    Object.assign(Common, members);
  }
}
