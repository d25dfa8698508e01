import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { agreementsOf } from "@/services/agreements";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { useLang } from "@/services/context";
import { from } from "@/services/replies";
import { addNbspToStr, validateEmail, validatePhoneNumber } from "@/services/text";
import { NothingCame } from "@/ui/answer/nothing-came";
import { AppButton } from "@/ui/button/app-button";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useScreen } from "@/ui/screen/use-screen";
import type { TextReaderParameters } from "@/ui/TextReader";
import { TextField } from "@/ui/text-field";
import { dayText, visitOf } from "./choice";
import { renewDays, useBookingConsent } from "./queries";
import { bookedVisit } from "./records";
import { StepPage, type StepProps } from "./step-page";
import { confirmationOf } from "./summary";

const icons = { name: "common/person", email: "common/mail", phone: "common/phone" } as const;
/** The city can't list bookings, and an hour stays free until all desks are taken: nothing tells whether it was booked. */
const IN_DOUBT = "RESERVATION_MAY_HAVE_ARRIVED";

/** Shows the visitor's data, and books the visit. Missing or wrong data is corrected in the profile. */
export function PersonStep({ form, person }: StepProps) {
  const { t } = useLang("reservation");
  const { navigation, setAlert } = useScreen();
  const { hasAgreed } = form.values;
  const consent = useBookingConsent(person.person_id);
  const name = [person.firstname, person.lastname].filter(Boolean).join(" ");
  const { email = "", phone = "" } = person;
  const fields = [
    { name: "name", value: name, isValid: Boolean(name) },
    { name: "email", value: email, isValid: validateEmail(email) },
    { name: "phone", value: phone, isValid: validatePhoneNumber(phone.trim()) },
  ] as const;
  const isComplete = fields.every(({ isValid }) => isValid);

  const book = async () => {
    const { matter, day, hour, booked } = form.values;
    const choice = visitOf(form.values);
    if (booked?.choice === choice) return form.end(confirmationOf(t, booked));
    if (!hasAgreed && !consent.data?.isGiven)
      return setAlert({ alert: t.text("RESERVATION_AGREEMENTS_ERROR", "alerts") });
    if (!isComplete || !matter || !day || !hour) return;
    const visit = { categoryId: matter.id, day: dayText(day), timeFrame: hour, name, email, phone };
    // After a restart, the form warns in the same words.
    form.doubt = { ...form.doubt, alert: IN_DOUBT };
    const { data, problem } = await ask(
      t,
      api.reservations.make(visit),
      ["RESERVATION_NETWORK_FAILED_ERROR", "RESERVATION_NETWORK_UKNOWN_ERROR"],
      from(bookedVisit, (visit) => isDone(visit.status) && visit),
    );
    renewDays();
    if (problem) {
      const alert = problem.why === "in doubt" ? t.text(IN_DOUBT, "alerts") : problem.alert;
      Common.setAlert({ alert, onSettled: () => form.go("summary") });
      return problem;
    }
    const made = { ...data, choice, date: data.date || visit.day, time: data.time || hour };
    form.set({ booked: made, hasAgreed: false });
    form.end(confirmationOf(t, made));
  };

  return (
    <StepPage
      title={t.text("personal")}
      onBack={form.back}
      next={t.text("reserv")}
      onNext={() => form.send(book)}
      isBusy={form.isSending}
    >
      <View style={styles.fields}>
        {fields.map(({ name, value, isValid }) => (
          <TextField
            key={name}
            value={value}
            error={!isValid && t.text(`errors.no_${name}`)}
            placeholder={`${t.text(name)} *`}
            icon={icons[name]}
            readonly
          />
        ))}
      </View>
      {!isComplete && (
        <AppButton
          mode="framed"
          text={t.text("personal_edit", "cards")}
          onPress={() => navigation?.navigate("CardsPersonEdit", { person_set_time: Date.now() })}
        />
      )}
      {!consent.data && consent.alert && <NothingCame text={consent.alert} onRetry={consent.refetch} />}
      {consent.data && !consent.data.isGiven && (
        <Agreement isTicked={hasAgreed} onPress={() => form.set({ hasAgreed: !hasAgreed })} />
      )}
    </StepPage>
  );
}

function Agreement({ isTicked, onPress }: { isTicked: boolean; onPress: () => void }) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
  const read = () => {
    const parameters: TextReaderParameters = {
      getTranslatedContent: (language) => {
        const { title = "", text = "" } = agreementsOf("application", language)[1] ?? {};
        const upper = title.toUpperCase();
        return {
          title: t.text("agreement_title"),
          innerTitle: upper,
          subtitle: upper,
          text: text.toUpperCase(),
        };
      },
    };
    navigation?.navigate("TextReader", parameters);
  };
  return (
    <CheckboxRow
      centerVertical
      text={`${addNbspToStr(t.text("agreement"))}\u00a0*`}
      getValue={() => isTicked}
      onPress={onPress}
      infoAction={read}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: 15 } });
