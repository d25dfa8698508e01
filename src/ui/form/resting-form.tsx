import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { EDGE } from "../styles";
import { Text } from "../text";
import type { Form } from ".";
import { DoubtContext, RestContext } from "./resting";

interface Props {
  form: Pick<Form<object>, "isInDoubt" | "isResting" | "isSending" | "send" | "beginNext">;
  /** The fields around which it stands have a page that keeps them from its edges. */
  isInPage?: boolean;
  /** There may be another one of its kind, such as a second report: it can be begun while this one is in doubt. */
  hasNext?: boolean;
  children: ReactNode;
}

/**
 * Stands around a form that `useDelivery` sends. While the form is being sent, and while it is in doubt whether the city has
 * it, it can be read, but not changed. A line above it says that it is in doubt.
 */
export function RestingForm({ form, isInPage, hasNext, children }: Props) {
  const { t } = useLang("alerts");
  return (
    <RestContext value={form.isResting}>
      <DoubtContext value={form.isInDoubt ? form.send : undefined}>
        {form.isInDoubt && (
          <View style={[styles.doubt, !isInPage && styles.edges]}>
            <Text kind="strong" role="status" colour="yellow">
              {t.text("NETWORK_IN_DOUBT")}
            </Text>
            {/* Not while the city is being asked: the answer would come in the middle of the next one. */}
            {hasNext && !form.isSending && (
              <AppButton mode="framed.little" text={t.text("NETWORK_NEXT_FORM")} onPress={form.beginNext} />
            )}
          </View>
        )}
        {children}
      </DoubtContext>
    </RestContext>
  );
}

const styles = StyleSheet.create({ doubt: { paddingVertical: 8 }, edges: { paddingHorizontal: EDGE } });
