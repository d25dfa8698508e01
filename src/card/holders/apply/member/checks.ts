import { useState } from "react";
import { type ErrorName, objectionTo } from "@/account";
import type { AlertKey, TextKey, Translator } from "@/i18n";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { useScreen, useSignal } from "@/ui/screen/use-screen";
import type { StepProps } from "./wizard";

/** Errors that this wizard words in its own way. The others have the words that all registrations share. */
const names: { [name in ErrorName]?: TextKey<"cards", "errors"> } = {
  no_password: "no_pass1",
  no_password_repeat: "no_pass_repeat1",
  bad_password_repeat: "bad_pass_repeat2",
  bad_email_repeat: "bad_email_repeat1",
  no_city: "no_city1",
  bad_phone: "no_phone",
};

export const errorText = (t: Translator) => (error: ErrorName) =>
  t.text(`errors.${names[error] ?? (error as TextKey<"cards", "errors">)}`, "cards");

type Asked = Parameters<typeof api.auth.check>[0];
type Topic = "PESEL" | "EMAIL" | "PHONE" | "EMAIL_PHONE_PASSWORD";

const fields = {
  pesel: "pesel",
  password: "password",
  repeat_password: "passwordRepeat",
  email: "email",
  phone: "phone",
};

/**
 * Asks the city whether it could register this member. If not, the fields, and perhaps a message, say why. It
 * doesn't count as sending the form: meanwhile the back button leads one step back.
 */
export function useCheck({ form, passwords }: Pick<StepProps, "form" | "passwords">) {
  const { t } = useLang("cards");
  const { setAlert } = useScreen();
  const newSignal = useSignal();
  const [isChecking, setChecking] = useState(false);
  const isFree = async (topic: Topic, asked: Asked): Promise<boolean> => {
    const signal = newSignal();
    setChecking(true);
    const alert = `CARDS_SUBMIT_PERSON_${topic}_NETWORK` as const;
    const alerts: [AlertKey, AlertKey] = [`${alert}_FAILED_ERROR`, `${alert}_UKNOWN_ERROR`];
    const objection = await objectionTo(t, api.auth.check(asked, { signal }), fields, alerts);
    // The resident has gone back meanwhile; the step will be checked again.
    if (signal.aborted) return false;
    setChecking(false);
    if (!objection) return true;
    const { errors = {} } = objection;
    form.fields.refuse(errors);
    passwords.refuse(errors);
    if (objection.alert) setAlert(objection.alert);
    return false;
  };
  return { isFree, isChecking };
}
