import { useEffect, useEffectEvent } from "react";
import type { Outcome } from "@/services/ask";
import type { Form } from ".";

type Shown = Pick<Form<object>, "isSending" | "hasEnded"> & { step: unknown };

interface Settling {
  /** Calls `settle()`. */
  look: () => Promise<Outcome<unknown, unknown> | undefined>;
  /** The city has the form. */
  onDone: () => void;
  /** The city doesn't say whether it has it. */
  onUnclear?: () => void;
}

/**
 * Settles what is in doubt about a form on each of its steps, also when it opens again. Otherwise the city's checks would
 * refuse data as taken by the very person that it has registered.
 */
export function useSettled(form: Shown, { look, onDone, onUnclear }: Settling) {
  const act = useEffectEvent(async () => {
    if (form.isSending || form.hasEnded) return;
    const outcome = await look();
    if (form.isSending || form.hasEnded) return;
    if (outcome?.data !== undefined) onDone();
    else if (outcome?.problem?.why === "in doubt") onUnclear?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: anew for each step
  useEffect(() => {
    act();
  }, [form, form.step]);
}
