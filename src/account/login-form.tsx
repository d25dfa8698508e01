import { type ReactNode, useState } from "react";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { beginSession } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { ArrowLink, FormPage, Heading } from "./form-page";
import { readLogin } from "./login";

/** For screens that show the form in place of their own content. */
export interface LoginLook {
  additionalTopComponent?: ReactNode;
  noTitle?: boolean;
  noGradient?: boolean;
  noBackground?: boolean;
  extraBottomSpace?: boolean;
}

interface Props extends LoginLook {
  /** The user has just set a new password. */
  afterReset?: boolean;
  /** Without it the form is part of another screen, which has a way out of its own. */
  onClose?: () => void;
  onSignedIn?: () => void;
}

export function LoginForm({ additionalTopComponent, noTitle, afterReset, onSignedIn, ...look }: Props) {
  const { t } = useLang("auth");
  const { navigation, setAlert } = useScreen();
  // The next person who takes the phone doesn't find the address.
  const form = useForm("Query Login", { email: "", password: "" }, { isForgotten: true });
  const [isAsking, setAsking] = useState(false);

  const login = async () => {
    const { email, password } = form.values;
    const text = (key: TextKey<"auth", "log">) => t.text(`log.${key}`);
    if (form.showErrors(email ? { password: !password && text("no_password") } : { email: text("no_email") }))
      return;
    setAsking(true);
    const { data, problem } = await ask(
      t,
      api.auth.login({ email, password }),
      ["LOGIN_NETWORK_FAILED_ERROR"],
      readLogin,
    );
    setAsking(false);
    if ((data ?? readLogin(problem.reply, []))?.needsPerson) {
      // The account has an address and a password, but no person yet. If another screen has opened meanwhile, that one stays.
      if (navigation?.isFocused())
        navigation.navigate("RegisterWithPersons", { needAddPerson: 1, email, password });
    } else if (data?.session) {
      beginSession(data.session);
      onSignedIn?.();
    } else
      setAlert({ alertTitle: t.text("LOGIN_NETWORK_FAILED_ERROR_TITLE", "alerts"), alert: problem?.alert });
  };

  return (
    <FormPage {...look} top={additionalTopComponent} isAsking={isAsking}>
      {!noTitle && (
        <Heading
          title={t.text(afterReset ? "log.password_changed" : "log.title")}
          text={t.text(afterReset ? "log.you_can_login_now" : "log.instr")}
          isInside={!look.onClose}
        />
      )}
      <TextField
        {...form.field("email")}
        placeholder={`${t.text("log.email")} *`}
        keyboardType="email-address"
        textContentType="username"
        icon="common/mail"
      />
      <TextField
        {...form.field("password")}
        placeholder={`${t.text("log.password")} *`}
        secureTextEntry
        textContentType="password"
        icon="common/lock"
      />
      <ArrowLink text={t.text("forgot_password")} onPress={() => navigation?.navigate("ForgotPassword")} />
      <AppButton text={t.text("login")} loading={isAsking} onPress={login} />
      <AppButton
        text={t.text("register")}
        mode="framed"
        onPress={() => navigation?.navigate("RegisterWithPersons")}
      />
    </FormPage>
  );
}
