import type { ReactNode } from "react";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { beginSession } from "@/services/session";
import { isYes } from "@/services/values";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { FieldIcon, TextField } from "@/ui/text-field";
import { ArrowLink, FormPage, Heading } from "./form-page";

/** For screens that show the form in place of their own content. */
export interface LoginLook {
  additionalTopComponent?: ReactNode;
  noTitle?: boolean;
  noGradient?: boolean;
  noBackground?: boolean;
  extraBottomSpace?: boolean;
}

interface Props extends LoginLook {
  /** The form is part of a host: the way out is the host's, and the person stays there. */
  internal?: boolean;
}

class Login extends ScreenBase<Props, { logging: boolean }> {
  static componentName = "Login";
  state = { logging: false };
  fields = new FormFields({ email: "", password: "" }, () => this.forceUpdate());
  backPress = this.props.internal ? undefined : this.leave;

  login = async () => {
    const { email, password } = this.fields.read();
    const text = (key: TextKey<"auth", "log">) => this.t.text(`log.${key}`, "auth");
    if (
      this.fields.refuse(email ? { password: !password && text("no_password") } : { email: text("no_email") })
    )
      return;
    this.setState({ logging: true });
    const { data, problem } = await ask(
      this.t,
      api.auth.login({ email, password }),
      ["LOGIN_NETWORK_FAILED_ERROR"],
      (reply) => (isYes(reply.need_person) || (reply.user_id && reply.key) ? reply : undefined),
    );
    this.setState({ logging: false });
    if (isYes((data ?? problem.reply)?.need_person)) this.completeAccount(email, password);
    else if (data?.user_id) {
      beginSession(data);
      if (!this.props.internal) this.leadOn();
    } else
      this.setAlert({
        alertTitle: this.t.text("LOGIN_NETWORK_FAILED_ERROR_TITLE", "alerts"),
        alert: problem?.alert,
      });
  };

  /** The account is a mere address with a password so far. */
  private completeAccount(email: string, password: string) {
    if (this.isInFront)
      this.props.navigation?.navigate("RegisterWithPersons", { needAddPerson: 1, email, password });
  }

  /** Back to where the person was; those screens are over for whoever has just registered or has a new password. */
  private leadOn() {
    const { afterReset, afterRegistration } = this.parameters<"Login">();
    if (!afterReset && !afterRegistration) this.leave();
    else if (this.isInFront) this.props.navigation?.navigate("Main");
  }

  /** Whoever has gone elsewhere during a slow sign-in stays there. */
  private get isInFront() {
    return Boolean(this.props.navigation?.isFocused());
  }

  render() {
    const { navigation, internal, noTitle } = this.props;
    const { afterReset } = this.parameters<"Login">();
    const { text } = this.t.in("auth");
    return (
      <FormPage
        {...this.props}
        top={this.props.additionalTopComponent}
        onClose={internal ? undefined : this.leave}
        isAsking={this.state.logging}
      >
        {!noTitle && (
          <Heading
            title={text(afterReset ? "log.password_changed" : "log.title")}
            text={text(afterReset ? "log.you_can_login_now" : "log.instr")}
            isInside={internal}
          />
        )}
        <TextField
          {...this.fields.field("email")}
          placeholder={`${text("log.email")} *`}
          keyboardType="email-address"
          textContentType="username"
          icon={<FieldIcon picture="common/mail" />}
        />
        <TextField
          {...this.fields.field("password")}
          placeholder={`${text("log.password")} *`}
          secureTextEntry
          textContentType="password"
          icon={<FieldIcon picture="common/lock" />}
        />
        <ArrowLink text={text("forgot_password")} onPress={() => navigation?.navigate("ForgotPassword")} />
        <AppButton text={text("login")} loading={this.state.logging} onPress={this.login} />
        <AppButton
          text={text("register")}
          mode="framed"
          onPress={() => navigation?.navigate("RegisterWithPersons")}
        />
      </FormPage>
    );
  }
}

export default withCommonContext(Login);
