import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { EDGE } from "../styles";
import { Text } from "../text";
import type { Form } from ".";
import { DoubtContext, RestContext } from "./resting";

interface Props {
  form: Pick<Form<object>, "isInDoubt" | "isResting" | "send">;
  /** The fields around which it stands have a page that keeps them from its edges. */
  isInPage?: boolean;
  children: ReactNode;
}

/**
 * Stands around a form that `useDelivery` sends. While the form is being sent, and while it is in doubt whether the city has
 * it, it can be read, but not changed. A line above it says that it is in doubt.
 */
export function RestingForm({ form, isInPage, children }: Props) {
  const { t } = useLang("alerts");
  return (
    <RestContext value={form.isResting}>
      <DoubtContext value={form.isInDoubt ? form.send : undefined}>
        {form.isInDoubt && (
          <View style={[styles.doubt, !isInPage && styles.edges]}>
            <Text kind="strong" role="status" colour="yellow">
              {t.text("NETWORK_IN_DOUBT")}
            </Text>
          </View>
        )}
        {children}
      </DoubtContext>
    </RestContext>
  );
}

const styles = StyleSheet.create({ doubt: { paddingVertical: 8 }, edges: { paddingHorizontal: EDGE } });
