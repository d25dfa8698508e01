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

const accuracy = Accuracy.High;

export const locationService: LocationService = {
  async switchOn() {
    if (await hasServicesEnabledAsync()) return "already-enabled";
    await enableNetworkProviderAsync();
    return "enabled";
  },
  askPermission: async () => (await requestForegroundPermissionsAsync()).granted,
  async locate(maximumAge) {
    const known = maximumAge > 0 && (await getLastKnownPositionAsync({ maxAge: maximumAge }));
    return known || getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });
  },
  watch(maximumAge, onPosition, onError) {
    const options = { accuracy, timeInterval: maximumAge, distanceInterval: 1 };
    const watch = watchPositionAsync(options, onPosition, onError);
    watch.catch(onError);
    return () => void watch.then((subscription) => subscription.remove()).catch(() => {});
  },
};
