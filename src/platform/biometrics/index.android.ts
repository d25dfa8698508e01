import * as sensor from "expo-local-authentication";
import type { Biometrics } from "./types";

export const biometrics: Biometrics = {
  hasHardware: sensor.hasHardwareAsync,
  isEnrolled: sensor.isEnrolledAsync,
  kinds: sensor.supportedAuthenticationTypesAsync,
  ask: async (promptMessage) => (await sensor.authenticateAsync({ promptMessage })).success,
};
