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
  const current = Common.pin || "";
  const { problem } = await deliver(t, {
    what: "Pin",
    send: () =>
      pin
        ? get("/users/setpin", { session: true, query: { pin_new: pin, pin_old: current }, changes: "once" })
        : get("/users/removepin", { session: true, query: { pin: current }, changes: "once" }),
    alerts: ["PIN_SAVE_NETWORK_FAILED_ERROR"],
    async find(options) {
      const person = await getProfile(options);
      return person && ((person.pin || "") === (pin || "") ? person : null);
    },
  });
  if (!problem) storeAcceptedPin(pin);
  // The PIN was changed elsewhere, or the answer about the last change got lost. The phone has just learned the city's.
  if (problem?.why === "refused" && (Common.pin || "") !== current) return setPin(t, pin);
  return problem;
}
