import { useState } from "react";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { useFormFields } from "@/ui/form-fields";
import { FieldIcon, TextField } from "@/ui/text-field";
import { ArrowLink } from "../form-page";
import { LockPage } from "./lock-page";

interface Props {
  /** The screen that asks, by its component name. */
  whenFocused: string;
  title: string;
  hint?: string;
  backLabel: string;
  confirmLabel: string;
  onBack: () => void;
  onForgot: () => void;
  /** The city has confirmed the password. */
  onConfirmed: () => void;
}

/** Asks for the account's password where the PIN or the finger isn't at hand. */
export default function PasswordStep(props: Props) {
  const { t } = useLang("auth");
  const fields = useFormFields({ password: "" });
  const [isChecking, setChecking] = useState(false);

  const tryPassword = async () => {
    const { password } = fields.read();
    if (fields.refuse({ password: !password && t.text("no_password") })) return;
    setChecking(true);
    const { problem } = await ask(
      t,
      api.auth.checkPassword(password),
      [
        "PIN_BIO_PASSWORD_RESET_NETWORK_FAILED_ERROR",
        "PIN_BIO_PASSWORD_RESET_NETWORK_UKNOWN_ERROR",
        "PIN_BIO_PASSWORD_RESET_NETWORK_UKNOWN_ERROR",
      ],
      ({ status }) => status === "ok" || undefined,
    );
    setChecking(false);
    if (problem) Common.setAlert({ alert: problem.alert, whenFocused: props.whenFocused });
    else props.onConfirmed();
  };

  return (
    <LockPage
      title={props.title}
      hint={props.hint}
      buttons={[
        { text: props.backLabel, onPress: props.onBack },
        { text: props.confirmLabel, onPress: tryPassword, loading: isChecking },
      ]}
    >
      <TextField
        {...fields.field("password")}
        readonly={isChecking}
        placeholder={t.text("or_enter_password")}
        secureTextEntry
        textContentType="password"
        icon={<FieldIcon picture="common/lock" />}
      />
      <ArrowLink text={t.text("forgot_password")} onPress={props.onForgot} />
    </LockPage>
  );
}
