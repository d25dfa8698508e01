import { useState } from "react";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { from, text } from "@/services/replies";
import { logout } from "@/services/session";
import { useForm } from "@/ui/form";
import { useCaption } from "@/ui/screen/captions";
import { useBack, useScreen, useSignal } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { LetterForm } from "../ForgotPassword";
import { ArrowLink } from "../form-page";
import { NewPasswordForm, useNewPassword } from "../PasswordReset";
import { LockPage } from "./lock-page";

interface Props {
  /** The name under which the step is reported. */
  name: string;
  title: string;
  hint?: string;
  backLabel: string;
  confirmLabel: string;
  onBack: () => void;
  /** Without it a forgotten password is replaced here, and the user signs in with the new one. */
  onForgot?: () => void;
  /** The city has confirmed the password. */
  onConfirmed: () => void;
}

/** Asks for the account's password, as another way than the PIN or the finger. */
export function PasswordStep({ name, onForgot, ...props }: Props) {
  const [step, setStep] = useState<"password" | "letter" | "new password">("password");
  const names = {
    password: `${name} - WithPassword`,
    letter: Common.getScreenName("ForgotPassword") || "",
    "new password": Common.getScreenName("PasswordReset") || "",
  };
  useCaption({ name: names[step] });
  useBack(() => setStep(step === "letter" ? "password" : "letter"), step !== "password");
  const endSession = useEndOfSession();
  // The address goes along from one step to the next.
  useNewPassword();

  if (step === "letter") return <LetterForm onCode={() => setStep("new password")} />;
  if (step === "new password") return <NewPasswordForm onDone={endSession} />;
  return <PasswordPage {...props} onForgot={onForgot ?? (() => setStep("letter"))} />;
}

function useEndOfSession() {
  const { text } = useLang("alerts").t;
  return () => {
    Common.setAlert({
      alertTitle: text("PASSWORD_RESET_SUCCESS_TITLE"),
      alert: `${text("PASSWORD_RESET_SUCCESS")} ${text("PASSWORD_RESET_SUCCESS_LOGOUT")}`,
      // The lock, and this step in it, will be gone before the message is read.
      whenFocused: "forced",
    });
    logout({ noOkMessage: true });
  };
}

type PageProps = Required<Pick<Props, "onForgot">> & Omit<Props, "name" | "onForgot">;

function PasswordPage(props: PageProps) {
  const { t } = useLang("auth");
  const { setAlert } = useScreen();
  const form = useForm("Query Unlocking", { password: "" });
  const [isChecking, setChecking] = useState(false);
  const newSignal = useSignal();

  const tryPassword = async () => {
    const { password } = form.values;
    if (form.showErrors({ password: !password && t.text("no_password") })) return;
    const signal = newSignal();
    setChecking(true);
    const { problem } = await ask(
      t,
      api.auth.checkPassword(password, { signal }),
      ["PIN_BIO_PASSWORD_RESET_NETWORK_FAILED_ERROR", "PIN_BIO_PASSWORD_RESET_NETWORK_UKNOWN_ERROR"],
      from({ status: text }, ({ status }) => status === "ok" || undefined),
    );
    // The user has gone back meanwhile, or has unlocked the app with the PIN.
    if (signal.aborted) return;
    setChecking(false);
    if (problem) setAlert({ alert: problem.alert });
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
        {...form.field("password")}
        readonly={isChecking}
        placeholder={t.text("or_enter_password")}
        secureTextEntry
        textContentType="password"
        icon="common/lock"
      />
      <ArrowLink text={t.text("forgot_password")} onPress={props.onForgot} />
    </LockPage>
  );
}
