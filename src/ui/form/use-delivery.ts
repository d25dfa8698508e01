import { onlineManager } from "@tanstack/react-query";
import { useEffect, useLayoutEffect } from "react";
import { Common } from "@/common";
import { type Delivery, deliver, type Problem, settle } from "@/services/ask";
import { useLang } from "@/services/context";
import { useIsInSight } from "../screen/use-screen";
import type { Form } from ".";

interface End<Answer, Clue> {
  /** As for `deliver()`. */
  find: Delivery<unknown, Answer, Clue>["find"];
  /** The city has the form. */
  onDone: (answer: Answer) => unknown;
  /** The city can't be asked now. Without it, a line above the form says so. */
  onUnknown?: () => unknown;
}

/** Sends the form. Gives the problem if the city doesn't have it, or may not have it. */
export type Deliver<Answer, Clue = undefined> = <Reply>(
  delivery: Omit<Delivery<Reply, Answer, Clue>, "what" | "find">,
) => Promise<Problem<Reply> | undefined>;

/**
 * For a form that the city can be asked about: gives the function that sends it, as `deliver()` does. While it is in doubt
 * whether the city has the form, it rests (`RestingForm`). The city is asked when the form opens, when the network is back,
 * and when the user taps the button that sends it: either the form has arrived and ends, or it can be changed and sent again.
 *
 *     const form = useForm("Plate", { number: "" });
 *     const deliver = useDelivery(form, { find, onDone: () => form.end(thanks) });
 *     const send = async () => {
 *       const problem = await deliver({ send: () => api.submitPlate(form.values), alerts });
 *       if (problem) Common.setAlert({ alert: problem.alert });
 *     };
 *     <RestingForm form={form}> … <AppButton loading={form.isSending} onPress={() => form.send(send)} /></RestingForm>
 */
export function useDelivery<Answer, Clue = undefined>(
  form: Pick<Form<object>, "doubt" | "send" | "settle">,
  { find, onDone, onUnknown }: End<Answer, Clue>,
): Deliver<Answer, Clue> {
  const { t } = useLang("alerts");
  const isInSight = useIsInSight();
  useLayoutEffect(() => {
    form.settle = async (isAsked) => {
      const outcome = await settle(t, { what: form, find });
      if (!outcome) return Common.setAlert({ alert: t.text("NETWORK_HAS_NOT_ARRIVED") });
      const { data, problem } = outcome;
      if (!problem) return onDone(data);
      if (form.doubt && !isAsked) return onUnknown?.();
      Common.setAlert({ alert: problem.alert });
    };
  });
  useEffect(() => {
    if (!isInSight) return;
    const look = (isOnline: boolean) => void (isOnline && form.send());
    look(onlineManager.isOnline());
    return onlineManager.subscribe(look);
  }, [form, isInSight]);
  return async (delivery) => {
    const { data, problem } = await deliver(t, { what: form, find, ...delivery });
    if (!problem) await onDone(data);
    return problem;
  };
}
