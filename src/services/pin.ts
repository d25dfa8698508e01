import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { get } from "./api/client";
import { deliver, type Problem } from "./ask";
import { getProfile, storeAcceptedPin } from "./session";

/**
 * Sets the PIN, or removes it when none is given: first at the city, then on the phone. Gives the problem if the city
 * hasn't done it.
 */
export async function setPin(t: Translator, pin: string | false): Promise<Problem | undefined> {
  const { problem } = await deliver(t, {
    what: "Pin",
    send() {
      // After a change in doubt, the phone has just learned which one the city has.
      const current = Common.pin || "";
      return pin
        ? get("/users/setpin", { session: true, query: { pin_new: pin, pin_old: current }, changes: "once" })
        : get("/users/removepin", { session: true, query: { pin: current }, changes: "once" });
    },
    alerts: ["PIN_SAVE_NETWORK_FAILED_ERROR"],
    async find(options) {
      const person = await getProfile(options);
      return person && ((person.pin || "") === (pin || "") ? person : null);
    },
  });
  if (!problem) storeAcceptedPin(pin);
  if (problem?.why !== "refused") return problem;
  // The PIN was changed elsewhere. The next change has to send the city's current one, so it is loaded.
  await getProfile({ once: true });
  return { ...problem, alert: t.text("PIN_SAVE_NETWORK_FAILED_ERROR", "alerts") };
}
