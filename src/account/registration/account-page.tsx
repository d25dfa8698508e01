import { StepPage } from "@/ui/form/step-page";
import { accountErrors } from "./checks";
import { useAdult, useFlow, useTexts } from "./flow";
import { MailFields, PasswordFields } from "./login-fields";
import { Hint, PersonTitle, Section } from "./page";
import { useCheck } from "./use-check";

export function AccountPage() {
  const { account, next } = useFlow();
  const { person, isFirst, earlier } = useAdult();
  const { text, error } = useTexts();
  const { isFree, isChecking } = useCheck(person);

  const submitAccountInfo = async () => {
    if (account) return next();
    const entered = person.values;
    if (person.showErrors(accountErrors(entered, earlier, error))) return;
    if (await isFree({ email: entered.email }, "REGISTRATION_EMAIL_PASSWORD")) next();
  };

  return (
    <StepPage onNext={submitAccountInfo} isBusy={isChecking}>
      <PersonTitle step={2} />
      {isFirst ? <Section text={text("account_info")} /> : <Hint text={text("account_hint")} />}
      {account ? <Hint text={text("need_add_person")} /> : <MailFields fields={person} isOwn={isFirst} />}
      {isFirst && !account && (
        <>
          <PasswordFields fields={person} />
          <Hint text={text("password_hint")} />
        </>
      )}
    </StepPage>
  );
}
