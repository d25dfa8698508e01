import { emailErrors, useCheck } from "@/account";
import { useLang } from "@/services/context";
import { errorText } from "./checks";
import { FormPage, Hint, MemberField } from "./parts";
import type { StepProps } from "./wizard";

/** The address at which the city asks the new member to agree. */
export function EmailStep({ form }: StepProps) {
  const { t } = useLang("cards");
  const { isFree, isChecking } = useCheck(form.fields);
  const check = async () => {
    const { email, emailRepeat } = form.read();
    if (form.fields.showErrors(emailErrors({ email, emailRepeat }, errorText(t)))) return;
    if (await isFree({ email }, "CARDS_SUBMIT_PERSON_EMAIL")) form.go("address");
  };
  const mail = { keyboardType: "email-address", icon: "common/mail" } as const;
  return (
    <FormPage title={t.text("adult")} isBusy={isChecking} onNext={check}>
      <Hint text={t.text("adult_hint")} />
      <MemberField {...form.field("email")} {...mail} placeholder={`${t.text("email_hint")} *`} />
      <MemberField
        {...form.field("emailRepeat")}
        {...mail}
        placeholder={`${t.text("email_repeat_hint")} *`}
      />
    </FormPage>
  );
}
