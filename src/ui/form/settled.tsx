import { onlineManager } from "@tanstack/react-query";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { type Inquiry, settle } from "@/services/ask";
import { useLang } from "@/services/context";
import { useIsInSight } from "../screen/use-screen";
import { EDGE } from "../styles";
import { Text } from "../text";
import type { Form } from ".";
import { DoubtContext, RestContext } from "./resting";

interface Props<Answer, Before> {
  form: Pick<Form<object>, "doubt" | "isInDoubt" | "isResting" | "send" | "settle">;
  /** The same as for `deliver()`. */
  find: Inquiry<Answer, Before>["find"];
  /** The city has the form. */
  onDone: (answer: Answer) => unknown;
  /** The fields around which it stands have a page that keeps them from its edges. */
  isInPage?: boolean;
  /** The city can't be asked. Without it, a line above the form says so. */
  onUnknown?: () => unknown;
  children: ReactNode;
}

/**
 * Stands around a form that `deliver()` sends. While it is in doubt whether the city has the form, it can be read, but not
 * changed. The city is asked when the form opens, when the network is back, and when the user taps the button that sends it:
 * either the form has arrived and ends, or it can be changed and sent again.
 */
export function Settled<Answer, Before>({
  form,
  find,
  onDone,
  onUnknown,
  isInPage,
  children,
}: Props<Answer, Before>) {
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
  return (
    <RestContext value={form.isResting}>
      <DoubtContext value={form.isInDoubt ? form.send : undefined}>
        {form.isInDoubt && (
          <Text kind="strong" role="status" colour="yellow" style={[styles.doubt, !isInPage && styles.edges]}>
            {t.text("NETWORK_IN_DOUBT")}
          </Text>
        )}
        {children}
      </DoubtContext>
    </RestContext>
  );
}

const styles = StyleSheet.create({ doubt: { paddingVertical: 8 }, edges: { paddingHorizontal: EDGE } });
