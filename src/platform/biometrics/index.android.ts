import * as sensor from "expo-local-authentication";
import { AppState } from "react-native";
import type { Biometrics } from "./types";

/** Asked while another app is in front, Android shows nothing, never answers, and refuses whoever asks again. */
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
