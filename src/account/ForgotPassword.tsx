import type { AlertKey, TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, messageOf } from "@/services/ask";
import { useLang } from "@/services/context";
import { sleep } from "@/services/http";
import type { AlertRequest } from "@/ui/balloon";
import { AppButton } from "@/ui/button/app-button";
import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { ArrowLink, FormPage, Heading, useTell } from "./form-page";
import { useNewPassword } from "./PasswordReset";

/** After this long without an answer, the user is told so and may try again. The letter itself may be on its way. */
const LONGEST_WAIT = 10_000;

interface Props {
  /** Without it the form belongs to a lock, which has a way back of its own. */
  onClose?: () => void;
  /** The user has the code, or is about to get it. */
  onCode: () => void;
}

/** Asks the city for a letter with a code that allows to set a new password. */
export function LetterForm({ onClose, onCode }: Props) {
  const { t } = useLang("auth");
  const tell = useTell();
  const form = useNewPassword();
  const text = (key: TextKey<"auth", "forgot">) => t.text(`forgot.${key}`);
  const message = (key: AlertKey): AlertRequest => ({ alert: t.text(key, "alerts") });

  /** Sends the request, and returns the message for the user. */
  const askForLetter = async (email: string): Promise<AlertRequest> => {
    const { problem } = await ask(t, api.auth.resetPassword(email), ["PASSWORD_RESET_NETWORK_FAILED_ERROR"]);
    if (problem) return messageOf(problem, t.text("PASSWORD_RESET_ERROR_TITLE", "alerts"));
    return {
      ...message("PASSWORD_RESET_REQUEST_SUCCESS"),
      alertTitle: t.text("PASSWORD_RESET_SUCCESS_TITLE", "alerts"),
      onAlertClose: onCode,
    };
  };

  const recover = async () => {
    const { email } = form.values;
    if (form.showErrors({ email: !email && text("no_email") })) return;
    const late = sleep(LONGEST_WAIT).then(() => message("NETWORK_MAY_HAVE_ARRIVED"));
    const outcome = await Promise.race([askForLetter(email), late]);
    tell(outcome);
  };

  return (
    <FormPage onClose={onClose} isAsking={form.isSending}>
      <Heading title={text("title")} text={text("instr")} />
      <TextField
        {...form.field("email")}
        placeholder={`${text("email")} *`}
        keyboardType="email-address"
        icon="common/mail"
      />
      <ArrowLink text={text("get_pin")} onPress={onCode} />
      <AppButton
        text={text("title").toUpperCase()}
        loading={form.isSending}
        onPress={() => form.send(recover)}
      />
    </FormPage>
  );
}

export default screen("ForgotPassword", () => {
  const { navigation, leave } = useScreen();
  // By the time the answer comes, the user may be on another screen.
  const enterCode = () => navigation?.isFocused() && navigation.navigate("PasswordReset");
  return <LetterForm onClose={leave} onCode={enterCode} />;
});
