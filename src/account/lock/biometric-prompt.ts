import { useEffect, useState } from "react";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { biometrics } from "@/platform/biometrics";
import { secureStorage } from "@/platform/storage";
import { restoreBio } from "@/services/session";
import { doNotLockNow } from "@/services/stay-unlocked";

/** The kinds of the phone's biometric sensors; undefined until they are known. */
export function useSensors() {
  const [kinds, setKinds] = useState<readonly number[]>();
  useEffect(() => {
    biometrics.kinds().then(setKinds, () => setKinds([]));
  }, []);
  return kinds;
}

export const askForBiometrics = (t: Translator) =>
  biometrics.ask(t.text("BIOMETRICS_SCAN_MESSAGE", "alerts")).catch(() => false);

/** Asks for the finger or the face while the app is open. */
export async function confirmWithBiometrics(t: Translator): Promise<boolean> {
  doNotLockNow();
  const confirmed = await askForBiometrics(t);
  doNotLockNow();
  return confirmed;
}

/** Sets whether the app can be unlocked with a finger or a face. */
export async function setBiometricUnlock(on: boolean) {
  await secureStorage.set("BIO.USER_ID", String(Common.user_id));
  await secureStorage.set("BIO", on ? "1" : "0");
  await restoreBio();
}
