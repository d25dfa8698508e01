import * as sensor from "expo-local-authentication";
import { AppState } from "react-native";
import type { Biometrics } from "./types";

/**
 * Waits until the app is in front. In the background, Android would show no prompt, never answer, and refuse the next
 * request.
 */
const inFront = () =>
  new Promise<void>((done) => {
    if (AppState.currentState !== "background") return done();
    const change = AppState.addEventListener("change", (state) => {
      if (state !== "active") return;
      change.remove();
      done();
    });
  });

export const biometrics: Biometrics = {
  hasHardware: sensor.hasHardwareAsync,
  isEnrolled: sensor.isEnrolledAsync,
  kinds: sensor.supportedAuthenticationTypesAsync,
  async ask(promptMessage) {
    await inFront();
    return (await sensor.authenticateAsync({ promptMessage })).success;
  },
};
