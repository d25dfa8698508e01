import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { messageOf } from "@/services/ask";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { FormPage, Heading, useTell } from "./form-page";
import { findPassword } from "./new-password";

const CODE_LENGTH = 8;

interface Props {
  /** Without it the form belongs to a lock, which has a way back of its own. */
  onClose?: () => void;
  /** Called when the city has the new password. */
  onDone: () => void;
}

/** The way to a new password. The next person who takes the phone doesn't find the address. */
export const useNewPassword = () =>
  useForm("PasswordReset", { email: "", password: "", passwordRepeat: "", pin: "" }, { isForgotten: true });

/** Sets a new password with the code from the city's letter. */
export function NewPasswordForm({ onClose, onDone }: Props) {
  const { t } = useLang("auth");
  const tell = useTell();
  const form = useNewPassword();

  const deliver = useDelivery(form, {
    find: findPassword(t),
    onDone() {
      form.end();
      onDone();
    },
  });
  const recover = async () => {
    const { email, password, passwordRepeat: repeat, pin } = form.values;
    const error = (key: TextKey<"auth", "reset.errors">) => t.text(`reset.errors.${key}`);
    const isWrong = form.showErrors({
      email: !email && error("no_email"),
      password: !password && error("no_password"),
      passwordRepeat: repeat
        ? Boolean(password) && password !== repeat && error("wrong_repeat")
        : error("no_repeat"),
      pin: pin.trim().length !== CODE_LENGTH && error("wrong_pin"),
    });
    if (isWrong) return;
    const problem = await deliver({
      clue: { email, password },
      send: () => api.auth.completeResetPassword({ email, password, repeatPassword: repeat, pin }),
      alerts: ["PASSWORD_RESET_NETWORK_FAILED_ERROR"],
      doubtAlert: "PASSWORD_MAY_HAVE_CHANGED",
    });
    if (!problem) return;
    form.showErrors(problem.errors);
    tell(messageOf(problem, t.text("PASSWORD_RESET_ERROR_TITLE", "alerts")));
  };

  const label = (key: TextKey<"auth", "reset">) => `${t.text(`reset.${key}`)} *`;
  const lock = "common/lock";
  return (
    <FormPage onClose={onClose} isAsking={form.isSending}>
      <RestingForm isInPage form={form}>
        <Heading title={t.text("reset.title")} />
        <TextField
          {...form.field("email")}
          placeholder={label("email")}
          keyboardType="email-address"
          icon="common/mail"
        />
        <TextField
          {...form.field("password")}
          placeholder={label("password")}
          secureTextEntry
          textContentType="newPassword"
          icon={lock}
        />
        <TextField
          {...form.field("passwordRepeat")}
          placeholder={label("repeat")}
          secureTextEntry
          textContentType="newPassword"
          icon={lock}
        />
        <TextField
          {...form.field("pin")}
          placeholder={label("pin")}
          secureTextEntry
          textContentType="none"
          keyboardType="number-pad"
          maxLength={CODE_LENGTH}
          icon={lock}
        />
        <AppButton
          text={t.text("reset.reset").toUpperCase()}
          loading={form.isSending}
          onPress={() => form.send(recover)}
        />
      </RestingForm>
    </FormPage>
  );
}

export default screen("PasswordReset", () => {
  const { t } = useLang("alerts");
  const { navigation, leave } = useScreen();
  const signIn = () => {
    if (navigation?.isFocused()) return navigation.navigate("Login", { afterReset: true });
    // On any other screen, a message says it.
    const alertTitle = t.text("PASSWORD_RESET_SUCCESS_TITLE");
    Common.setAlert({ alertTitle, alert: t.text("PASSWORD_RESET_SUCCESS") });
  };
  return <NewPasswordForm onClose={leave} onDone={signIn} />;
});
