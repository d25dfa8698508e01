/*
 * Takes positions from the browser's geolocation, while the `phone` object can act as a phone
 * whose location service stays off. Permission is found out by query first, and by a real request
 * if the user hasn't decided yet.
 */
import { phone } from "../phone";
import type { LocationService } from "./types";

export type { Position } from "./types";

const TIME_OUT = 20_000;

export const locationService: LocationService = {
  async switchOn() {
    if (phone.locationService === "off") throw new Error("The location service stays off");
    return "already-enabled";
  },
  /** A browser asks for permission only when a page requests the position. */
  async askPermission() {
    const { state } = await navigator.permissions.query({ name: "geolocation" });
    if (state !== "prompt") return state === "granted";
    // The request makes the browser ask the user. A time-out or a missing position still counts as
    // permission; a refusal alone gives false. A position of any age will do, because it is thrown
    // away.
    return new Promise((answered) =>
      navigator.geolocation.getCurrentPosition(
        () => answered(true),
        ({ code, PERMISSION_DENIED }) => answered(code !== PERMISSION_DENIED),
        { maximumAge: Number.POSITIVE_INFINITY, timeout: TIME_OUT },
      ),
    );
  },
  // Without a time-out the browser may search for as long as it needs.
  locate: (maximumAge) =>
    new Promise((found, failed) =>
      navigator.geolocation.getCurrentPosition(found, failed, { enableHighAccuracy: true, maximumAge }),
    ),
  watch(maximumAge, onPosition, onError) {
    const options = { enableHighAccuracy: true, maximumAge, timeout: TIME_OUT };
    const watch = navigator.geolocation.watchPosition(onPosition, onError, options);
    return () => navigator.geolocation.clearWatch(watch);
  },
};
