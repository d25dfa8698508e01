import { emailErrors, MailFields, useCheck } from "@/account";
import { useLang } from "@/services/context";
import { errorText } from "./checks";
import type { StepProps } from "./member";
import { FormPage, Hint } from "./parts";

/** The address at which the city asks the new member to agree. */
export function EmailStep({ form }: StepProps) {
  const { t } = useLang("cards");
  const { isFree, isChecking } = useCheck(form);
  const check = async () => {
    const { email, emailRepeat } = form.values;
    if (form.showErrors(emailErrors({ email, emailRepeat }, errorText(t)))) return;
    if (await isFree({ email }, "CARDS_SUBMIT_PERSON_EMAIL")) form.go("address");
  };
  return (
    <FormPage title={t.text("adult")} isBusy={isChecking} onNext={check}>
      <Hint text={t.text("adult_hint")} />
      <MailFields fields={form} />
    </FormPage>
  );
}
