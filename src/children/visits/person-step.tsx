import { Common } from "@/common";
import { agreementsOf } from "@/services/agreements";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { useLang } from "@/services/context";
import { addNbspToStr, validateEmail, validatePhoneNumber } from "@/services/text";
import { CheckboxRow } from "@/ui/checkbox-row";
import { useFormFields } from "@/ui/form-fields";
import { NothingCame } from "@/ui/nothing-came";
import { useScreen } from "@/ui/screen/use-screen";
import type { TextReaderParameters } from "@/ui/TextReader";
import { FieldIcon, TextField } from "@/ui/text-field";
import { dayText, visitOf } from "./choice";
import { renewDays, useBookingConsent } from "./queries";
import { StepPage, type StepProps } from "./step-page";
import { confirmationOf } from "./summary";

const icons = { name: "common/person", email: "common/mail", phone: "common/phone" } as const;

/** Who comes, and the booking itself. */
export function PersonStep({ form, person }: StepProps) {
  const { t } = useLang("reservation");
  const { setAlert } = useScreen();
  const { hasAgreed } = form.values;
  const consent = useBookingConsent(person.person_id);
  const fields = useFormFields({
    name: [person.firstname, person.lastname].filter(Boolean).join(" "),
    email: person.email ?? "",
    phone: person.phone ?? "",
  });

  const book = async () => {
    const { matter, day, hour, booked } = form.values;
    const choice = visitOf(form.values);
    if (booked?.choice === choice) return form.end(confirmationOf(t, booked));
    const { name, email, phone } = fields.read();
    const isRefused = fields.refuse({
      name: !name && t.text("errors.no_name"),
      email: !validateEmail(email) && t.text("errors.no_email"),
      phone: !validatePhoneNumber(phone.trim()) && t.text("errors.no_phone"),
    });
    if (!hasAgreed && !consent.data?.isGiven)
      return setAlert({ alert: t.text("RESERVATION_AGREEMENTS_ERROR", "alerts") });
    if (isRefused || !matter || !day || !hour) return;
    const visit = { categoryId: matter.id, day: dayText(day), timeFrame: hour, name, email, phone };
    const { data, problem } = await ask(
      t,
      api.reservations.make(visit),
      ["RESERVATION_NETWORK_FAILED_ERROR", "RESERVATION_NETWORK_UKNOWN_ERROR"],
      (reply) => isDone(reply.status) && reply,
    );
    renewDays();
    if (problem) return Common.setAlert({ alert: problem.alert, onSettled: () => form.go("summary") });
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
      {(["name", "email", "phone"] as const).map((name) => (
        <TextField
          key={name}
          {...fields.field(name)}
          placeholder={`${t.text(name)} *`}
          icon={<FieldIcon picture={icons[name]} />}
          readonly
        />
      ))}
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
