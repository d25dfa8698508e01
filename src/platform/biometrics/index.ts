import { phone } from "../phone";
import type { Biometrics } from "./types";

export const biometrics: Biometrics = {
  hasHardware: async () => phone.biometrics.hardware,
  isEnrolled: async () => phone.biometrics.enrolled,
  kinds: async () => phone.biometrics.kinds,
  ask: () => phone.biometrics.finger(),
};
