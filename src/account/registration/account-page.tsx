import type { FormFields } from "@/ui/form/form-fields";
import { StepPage } from "@/ui/form/step-page";
import { TextField } from "@/ui/text-field";
import { accountErrors } from "./checks";
import { useAdult, useFlow, useTexts } from "./flow";
import { Hint, PersonTitle, Section } from "./page";
import { useCheck } from "./use-check";

export function AccountPage() {
  const { account, next } = useFlow();
  const { fields, isFirst, earlier } = useAdult();
  const { text, error } = useTexts();
  const { isFree, isChecking } = useCheck(fields);

  const submitAccountInfo = async () => {
    if (account) return next();
    const typed = fields.read();
    if (fields.showErrors(accountErrors(typed, earlier, error))) return;
    if (await isFree({ email: typed.email }, "REGISTRATION_EMAIL_PASSWORD")) next();
  };

  return (
    <StepPage onNext={submitAccountInfo} isBusy={isChecking}>
      <PersonTitle step={2} />
      {isFirst ? <Section text={text("account_info")} /> : <Hint text={text("account_hint")} />}
      {account ? (
        <Hint text={text("need_add_person")} />
      ) : (
        <LoginFields fields={fields} hasPassword={isFirst} isOwn={isFirst} />
      )}
    </StepPage>
  );
}

interface LoginFieldsProps {
  fields: Pick<FormFields<"email" | "emailRepeat" | "password" | "passwordRepeat">, "field" | "clearErrors">;
  hasPassword: boolean;
  /** They are about the phone's owner. */
  isOwn?: boolean;
}

/** The e-mail address twice, and if `hasPassword`, the password twice. */
export function LoginFields({ fields, hasPassword, isOwn }: LoginFieldsProps) {
  const { text } = useTexts();
  const password = fields.field("password");
  const mail = {
    keyboardType: "email-address",
    textContentType: isOwn ? "emailAddress" : "none",
    icon: "common/mail",
  } as const;
  const lock = {
    secureTextEntry: true,
    textContentType: "newPassword",
    icon: "common/lock",
  } as const;
  return (
    <>
      <TextField {...fields.field("email")} {...mail} placeholder={`${text("email")} *`} />
      <TextField {...fields.field("emailRepeat")} {...mail} placeholder={`${text("email_repeat")} *`} />
      {hasPassword && (
        <>
          <TextField
            {...password}
            {...lock}
            onFocus={() => {
              fields.clearErrors("passwordRepeat");
              password.onFocus();
            }}
            placeholder={`${text("password")} *`}
          />
          <TextField
            {...fields.field("passwordRepeat")}
            {...lock}
            placeholder={`${text("password_repeat")} *`}
          />
          <Hint text={text("password_hint")} />
        </>
      )}
    </>
  );
}
