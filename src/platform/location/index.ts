import { phone } from "../phone";
import type { LocationService } from "./types";

export type { Position } from "./types";

const WATCH_TIME_OUT = 20_000;

export const locationService: LocationService = {
  async switchOn() {
    if (phone.locationService === "off") throw new Error("The location service stays off");
    return "already-enabled";
  },
  /** A browser that wasn't asked before asks when the page wants the position. */
  askPermission: async () => (await navigator.permissions.query({ name: "geolocation" })).state !== "denied",
  locate: (maximumAge) =>
    new Promise((found, failed) =>
      navigator.geolocation.getCurrentPosition(found, failed, { enableHighAccuracy: true, maximumAge }),
    ),
  watch(maximumAge, onPosition, onError) {
    const options = { enableHighAccuracy: true, maximumAge, timeout: WATCH_TIME_OUT };
    const watch = navigator.geolocation.watchPosition(onPosition, onError, options);
    return () => navigator.geolocation.clearWatch(watch);
  },
};
