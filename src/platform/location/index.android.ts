/*
 * Finds the phone's position through Expo, with the same settings for a single request and for
 * watching. Neither of these switches the service on or asks for permission; those are separate
 * calls.
 */
import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from "expo-location";
import type { LocationService } from "./types";

export type { Position } from "./types";

/**
 * By default the phone asks each time whether it may use networks to find the position, and finds none if the user
 * refuses.
 */
const settings = { accuracy: Accuracy.High, mayShowUserSettingsDialog: false };

export const locationService: LocationService = {
  async switchOn() {
    if (await hasServicesEnabledAsync()) return "already-enabled";
    // Rejects if the user refuses, and so `switchOn` throws.
    await enableNetworkProviderAsync();
    return "enabled";
  },
  askPermission: async () => (await requestForegroundPermissionsAsync()).granted,
  async locate(maximumAge) {
    // This is false for an age of 0, and null if no known position is recent enough. Either way a
    // new one is requested.
    const known = maximumAge > 0 && (await getLastKnownPositionAsync({ maxAge: maximumAge }));
    return known || getCurrentPositionAsync(settings);
  },
  watch(maximumAge, onPosition, onError) {
    const options = { ...settings, timeInterval: maximumAge, distanceInterval: 1 };
    const watch = watchPositionAsync(options, onPosition, onError);
    watch.catch(onError);
    // The subscription comes later than this function is returned, so its removal waits for it. A
    // failed start has already gone to `onError` and is ignored here.
    return () => void watch.then((subscription) => subscription.remove()).catch(() => {});
  },
};
