import { useLang } from "@/services/context";
import type { FormFields } from "@/ui/form/form-fields";
import { TextField } from "@/ui/text-field";

interface MailProps {
  fields: Pick<FormFields<{ email: string; emailRepeat: string }>, "field">;
  /** It is the address of the phone's owner. */
  isOwn?: boolean;
}

/** An e-mail address, typed twice. */
export function MailFields({ fields, isOwn }: MailProps) {
  const { t } = useLang("auth");
  const mail = {
    keyboardType: "email-address",
    textContentType: isOwn ? "emailAddress" : "none",
    icon: "common/mail",
  } as const;
  return (
    <>
      <TextField {...fields.field("email")} {...mail} placeholder={`${t.text("reg.email")} *`} />
      <TextField {...fields.field("emailRepeat")} {...mail} placeholder={`${t.text("reg.email_repeat")} *`} />
    </>
  );
}

interface PasswordProps {
  fields: Pick<FormFields<{ password: string; passwordRepeat: string }>, "field" | "clearErrors">;
}

/** A new password, typed twice. */
export function PasswordFields({ fields }: PasswordProps) {
  const { t } = useLang("auth");
  const password = fields.field("password");
  const lock = { secureTextEntry: true, textContentType: "newPassword", icon: "common/lock" } as const;
  return (
    <>
      <TextField
        {...password}
        {...lock}
        onFocus={() => {
          fields.clearErrors("passwordRepeat");
          password.onFocus();
        }}
        placeholder={`${t.text("reg.password")} *`}
      />
      <TextField
        {...fields.field("passwordRepeat")}
        {...lock}
        placeholder={`${t.text("reg.password_repeat")} *`}
      />
    </>
  );
}
