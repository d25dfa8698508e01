import { StyleSheet } from "react-native";
import { InterestRows, lacksConsent } from "@/account";
import { Common } from "@/common";
import { messageOf } from "@/services/ask";
import { useLang } from "@/services/context";
import { toggled } from "@/services/values";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { isChild, type StepProps } from "./member";
import { registrationOf } from "./registration";

/** The new member's interests. The button registers the member. */
export function InterestsStep({ person, form, deliver }: StepProps) {
  const { t } = useLang("cards");
  const { setAlert } = useScreen();
  const { interests, interestsAgreement } = form.values;

  const send = async () => {
    if (lacksConsent(form.values))
      return setAlert({ alert: t.text("REGISTRATION_INTERESTS_ERROR", "alerts") });
    const problem = await deliver(registrationOf(form.values, person));
    if (!problem) return;
    Common.setAlert(messageOf(problem, t.text("CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR_TITLE", "alerts")));
  };

  return (
    <StepPage isBusy={form.isSending} onNext={() => form.send(send)}>
      <Text kind="title" style={styles.title}>
        {t.text(isChild(form.values) ? "child" : "adult")}
      </Text>
      <Text kind="heading" style={styles.subtitle}>
        {t.text("interests")}
      </Text>
      <CheckboxRow
        text={t.text("interests_agreement").toUpperCase()}
        textStyle={styles.consent}
        getValue={() => interestsAgreement}
        onPress={() => form.set({ interestsAgreement: !interestsAgreement })}
      />
      <InterestRows
        isChosen={(id) => interests.includes(id)}
        onToggle={(id) => form.set({ interests: toggled(interests, id) })}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 14, textAlign: "center" },
  subtitle: { marginTop: 8, marginBottom: 20, textAlign: "center" },
  consent: { marginTop: 2, marginBottom: 16, fontSize: 15, lineHeight: 21 },
});
