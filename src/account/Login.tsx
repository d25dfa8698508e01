import type { ReactNode } from "react";
import { Common } from "@/common";
import { secureStorage } from "@/platform/storage";
import { askAnew } from "@/services/answers";
import { api } from "@/services/api";
import type { Session } from "@/services/api/auth";
import { ask } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { NotificationsTools } from "@/services/notifications";
import { ClearJTRQRCache, tryCacheJTRTicketQR } from "@/services/session";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { TextField } from "@/ui/text-field";
import { ArrowLink, FieldIcon, FormPage, Heading } from "./form-page";

/** Other screens show the form in place of their own content while nobody is signed in. */
export interface LoginProps {
  /** The form is part of a host: the way out is the host's. */
  internal?: boolean;
  /** The person stays on the host's screen. */
  doNotNavigate?: boolean;
  /** The session has begun; the person behind it is still being loaded. */
  onLogin?: () => void;
  additionalTopComponent?: ReactNode;
  noTitle?: boolean;
  noGradient?: boolean;
  noBackground?: boolean;
  extraBottomSpace?: boolean;
}

/** The only place where a session begins. */
class Login extends ScreenBase<LoginProps, { logging: boolean }> {
  static componentName = "Login";
  state = { logging: false };
  fields = new FormFields({ email: "", password: "" }, () => this.forceUpdate());
  backPress = this.props.internal ? undefined : this.leave;

  login = async () => {
    const { email, password } = this.fields.read();
    const text = (key: string) => this.t.text(`log.${key}`, "auth");
    if (
      this.fields.refuse(email ? { password: !password && text("no_password") } : { email: text("no_email") })
    )
      return;
    this.setState({ logging: true });
    const { data, problem } = await ask(
      this.t,
      api.auth.login({ email, password }),
      ["LOGIN_NETWORK_FAILED_ERROR"],
      (reply) => (reply.need_person || reply.user_id ? reply : undefined),
    );
    this.setState({ logging: false });
    if ((data ?? problem.reply)?.need_person) this.completeAccount(email, password);
    else if (data?.user_id) this.startSession(data);
    else
      this.setAlert({
        alertTitle: this.t.text("LOGIN_NETWORK_FAILED_ERROR_TITLE", "alerts"),
        alert: problem?.alert,
      });
  };

  /** The account is a mere address with a password so far. */
  private completeAccount(email: string, password: string) {
    this.props.navigation?.navigate("RegisterWithPersons", { needAddPerson: 1, email, password });
  }

  private startSession({ key, token, user_id }: Session) {
    const { doNotNavigate, navigation, onLogin, reloadProfile } = this.props;
    Object.assign(Common, { key, token, user_id });
    ClearJTRQRCache();
    askAnew();
    secureStorage.set("KEY", key);
    secureStorage.set("TOKEN", token);
    secureStorage.set("USER_ID", String(user_id));
    if (!doNotNavigate) navigation?.navigate("Main");
    onLogin?.();
    reloadProfile(() => {
      tryCacheJTRTicketQR();
      new NotificationsTools().trySyncOnLogin();
    });
  }

  render() {
    const { navigation, route, internal, noTitle } = this.props;
    const { afterReset } = (route?.params ?? {}) as { afterReset?: boolean };
    const text = (key: string) => this.t.text(key, "auth");
    return (
      <FormPage
        {...this.props}
        top={this.props.additionalTopComponent}
        onClose={internal ? undefined : this.leave}
      >
        {!noTitle && (
          <Heading
            title={text(afterReset ? "log.password_changed" : "log.title")}
            text={text(afterReset ? "log.you_can_login_now" : "log.instr")}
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
