import { addDebugText, Common } from "@/common";
import { secureStorage } from "@/platform/storage";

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

/** The empty text stands for the full number of attempts. */
export const setPinAttempts = (left: number | "") => secureStorage.set("PIN.Attempts", String(left));

export async function restoreBio() {
  const [bio, mode] = await Promise.all(["BIO", "SETTINGS.bioMode"].map(secureStorage.get));
  Common.bio = Boolean(Common.key) && bio === "1";
  Common.bioMode = Common.key ? Number(mode) : 0;
  addDebugText(`Restored Bio Mode:${Common.bioMode}`);
}
