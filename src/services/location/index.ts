/*
 * Collects the location functions for import from one place, and copies some of them onto the
 * shared `Common` when a `GpsTool` is made.
 */
import { Common } from "@/common";
import { getAddressByCoordsOSM, getCoordsByAddressOSM } from "./addresses";
import type { OwnLocation } from "./own-location";
import { GPSSingleAge, GPSWatchAge, getCurrentPosition, watchPosition } from "./position";

export type { Place } from "./addresses";
export { getAddressByCoordsOSM, getCoordsByAddressOSM } from "./addresses";
export { findAddress, findPlaces, tidiedAddress } from "./city-address";
export {
  askToLocate,
  findOwnPosition,
  ownLocation,
  type Tracking,
  type TrackingOptions,
} from "./own-location";
export { GPSSingleAge, getCurrentPosition, POSITION_LASTS } from "./position";
export { onGPSNoPermissions, sayServiceIsOff, tryEnableGPS } from "./service";

const members = {
  GPSSingleAge,
  GPSWatchAge,
  getCurrentPosition,
  watchPosition,
  getAddressByCoordsOSM,
  getCoordsByAddressOSM,
};

/**
 * Derived from the object that is copied, so a name added there is typed on `Common` too.
 */
type Members = typeof members;

declare module "@/common" {
  interface CommonRecord extends Members {
    ownLocation: OwnLocation;
  }
}

/** Positions and addresses for all screens. */
export class GpsTool {
  constructor() {
    // The ages are copied as numbers: a later change on `Common` reaches `findOwnPosition`, but
    // not the exported constants.
    Object.assign(Common, members);
  }
}
