import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { isChild, type StepProps } from "./member";

/** The resident declares to be allowed to enter the data of others, and to have informed them. */
export function DeclarationsStep({ form }: StepProps) {
  const { t } = useLang("cards");
  const { setAlert } = useScreen();
  const { mayEnter, hasTold } = form.values;
  const goOn = () => {
    if (mayEnter && hasTold) return form.go("identity");
    setAlert({
      alertTitle: t.text("CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR_TITLE", "alerts"),
      alert: t.text("CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR", "alerts"),
    });
  };
  return (
    <StepPage onNext={goOn}>
      <Text kind="title" style={styles.title}>
        {t.text("confirmation")}
      </Text>
      <Text kind="body" style={styles.hint}>
        {t.text(isChild(form.values) ? "confirmation_hint" : "confirmation_hint_adult")}
      </Text>
      <CheckboxRow
        text={t.text("confirmation_text1")}
        textStyle={styles.declaration}
        getValue={() => mayEnter}
        onPress={() => form.set({ mayEnter: !mayEnter })}
      />
      <CheckboxRow
        text={t.text("confirmation_text2")}
        textStyle={styles.declaration}
        getValue={() => hasTold}
        onPress={() => form.set({ hasTold: !hasTold })}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 14, textAlign: "center" },
  hint: { marginVertical: 20 },
  declaration: { marginTop: 2, marginBottom: 12, fontSize: 16, lineHeight: 22 },
});
