import { addDebugText, Common } from "@/common";
import { secureStorage } from "@/platform/storage";

export const PIN_LENGTH = 4;
const MOST_PIN_ATTEMPTS = 5;

export async function setPinLocal(pin: string | false | undefined) {
  Common.pin = pin;
  await (pin ? secureStorage.set("PIN", pin) : secureStorage.remove("PIN"));
}

export async function restorePin() {
  Common.pin = await secureStorage.get("PIN");
}

export async function getPinAttempts(): Promise<number> {
  const left = await secureStorage.get("PIN.Attempts");
  return left ? Number(left) : MOST_PIN_ATTEMPTS;
}

/** An empty text resets the number of attempts. */
export const setPinAttempts = (left: number | "") => secureStorage.set("PIN.Attempts", String(left));

/**
 * Biometrics stay on only for the user who turned them on: the phone knows its owner's fingers, not those of another
 * user who signs in.
 */
export async function restoreBio() {
  const [bio, mode, chosenBy] = await Promise.all(
    (["BIO", "SETTINGS.bioMode", "BIO.USER_ID"] as const).map(secureStorage.get),
  );
  const isSameUser = !chosenBy || chosenBy === String(Common.user_id);
  Common.bio = Boolean(Common.key) && bio === "1" && isSameUser;
  Common.bioMode = Common.key ? Number(mode) : 0;
  addDebugText(`Restored Bio Mode:${Common.bioMode}`);
}
