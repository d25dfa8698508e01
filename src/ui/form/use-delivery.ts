import { onlineManager } from "@tanstack/react-query";
import { useEffect, useLayoutEffect } from "react";
import { Common } from "@/common";
import { type Delivery, deliver, type Problem, settle } from "@/services/ask";
import { useLang } from "@/services/context";
import { titleFor } from "@/services/session";
import { useIsInSight } from "../screen/use-screen";
import type { Form } from ".";

/** After so many milliseconds, nobody is thanked for a form any more. */
const LONG = 24 * 60 * 60_000;

interface End<Answer, Clue> {
  /** As for `deliver()`. */
  find: Delivery<unknown, Answer, Clue>["find"];
  /** The city has the form. */
  onDone: (answer: Answer) => unknown;
  /** The city can't be asked now. Without it, a line above the form says so. */
  onUnknown?: () => unknown;
}

/** It can't be forgotten where `find` needs it. */
type WithClue<Clue> = undefined extends Clue ? { clue?: Clue } : { clue: Clue };

/**
 * Sends the form. Gives the problem if the city doesn't have it, or may not have it. Without `what`: a form that was refused
 * hasn't arrived, even if the city has something like it.
 */
export type Deliver<Answer, Clue = undefined> = <Reply>(
  delivery: Omit<Delivery<Reply, Answer, Clue>, "find" | "keep" | "what" | "clue"> & WithClue<Clue>,
) => Promise<Problem<Reply> | undefined>;

/**
 * For a form that the city can be asked about: gives the function that sends it. While it is in doubt whether the city has the
 * form, it rests (`RestingForm`). The city is asked when the form opens, when the network is back, and when the user taps the
 * button that sends it: either the form has arrived and ends, or it can be changed and sent again. If the city can't tell, the user
 * decides. `ARCHITECTURE.md` has an example.
 */
export function useDelivery<Answer, Clue = undefined>(
  form: Pick<Form<object>, "purpose" | "doubt" | "isSending" | "send" | "settle" | "isNews">,
  { find, onDone, onUnknown }: End<Answer, Clue>,
): Deliver<Answer, Clue> {
  const { t } = useLang("alerts");
  const isInSight = useIsInSight();
  useLayoutEffect(() => {
    form.settle = async (isAsked) => {
      const { doubt = {}, purpose } = form;
      const outcome = await settle(t, find, doubt);
      const free = () => Object.assign(form, { doubt: undefined });
      if (outcome?.problem) {
        if (!isAsked) return onUnknown?.();
        return Common.setAlert({
          question: outcome.problem.alert,
          questionMode: 1,
          alertOK: t.text("NETWORK_UNLOCK"),
          alertCancel: "OK",
          onAlertOK: free,
        });
      }
      free();
      if (outcome) {
        form.isNews = isAsked || Date.now() - (doubt.doneBy ?? 0) < LONG;
        return onDone(outcome.data);
      }
      Common.setAlert({ alertTitle: titleFor(t, purpose), alert: t.text("NETWORK_HAS_NOT_ARRIVED") });
    };
  });
  useEffect(() => {
    if (!isInSight) return;
    const look = (isOnline: boolean) => void (isOnline && form.send());
    look(onlineManager.isOnline());
    return onlineManager.subscribe(look);
  }, [form, isInSight]);
  return async (delivery) => {
    if (!form.isSending) throw new Error("Without form.send, a second tap would send the form again");
    const { data, problem } = await deliver(t, {
      ...delivery,
      find,
      keep: (doubt) => void Object.assign(form, { doubt, isNews: true }),
    });
    // At the end of a session, it may have arrived: its sender learns that after the next sign-in.
    if (problem?.why !== "in doubt" && problem?.why !== "signed out") form.doubt = undefined;
    if (!problem) await onDone(data);
    return problem;
  };
}
