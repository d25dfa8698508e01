import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { get } from "./api/client";
import { deliver, type Problem } from "./ask";
import { getProfile, holdPin } from "./session";

/**
 * Sets the PIN, or removes it when none is given: first in the city, and only if that has it, here. Gives nothing when it
 * holds, else why not.
 */
export async function setPin(t: Translator, pin: string | false): Promise<Problem | undefined> {
  const current = Common.pin || "";
  const { problem } = await deliver<object>(t, {
    what: "PIN",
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
  if (!problem) holdPin(pin);
  if (problem?.why !== "refused") return problem;
  // Whichever PIN the city holds now, the next change has to name it.
  await getProfile({ once: true });
  return { ...problem, alert: t.text("PIN_SAVE_NETWORK_FAILED_ERROR", "alerts") };
}
