import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { logout } from "@/services/session";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { FieldIcon, TextField } from "@/ui/text-field";
import { FormPage, Heading } from "./form-page";

const CODE_LENGTH = 8;

interface Props {
  /** The form is part of a lock, which has its own way back. */
  internal?: boolean;
}

/** Sets a new password with the code from the city's letter. */
class PasswordReset extends ScreenBase<Props, { saving: boolean }> {
  static componentName = "PasswordReset";
  state = { saving: false };
  fields = new FormFields({ email: "", password: "", repeat: "", pin: "" }, () => this.forceUpdate());
  backPress = this.props.internal ? undefined : this.leave;

  recover = async () => {
    const { email, password, repeat, pin } = this.fields.read();
    const error = (key: TextKey<"auth", "reset.errors">) => this.t.text(`reset.errors.${key}`, "auth");
    const refused = this.fields.refuse({
      email: !email && error("no_email"),
      password: !password && error("no_password"),
      repeat: repeat ? Boolean(password) && password !== repeat && error("wrong_repeat") : error("no_repeat"),
      pin: pin.trim().length !== CODE_LENGTH && error("wrong_pin"),
    });
    if (refused) return;
    this.setState({ saving: true });
    const { completeResetPassword } = api.auth;
    const { problem } = await ask(
      this.t,
      completeResetPassword({ email, password, repeatPassword: repeat, pin }),
      ["PASSWORD_RESET_NETWORK_FAILED_ERROR"],
    );
    this.setState({ saving: false });
    if (!problem) return this.finish();
    this.fields.refuse(problem.errors);
    Common.setAlert({
      alertTitle: this.t.text("PASSWORD_RESET_ERROR_TITLE", "alerts"),
      alert: problem.alert,
      whenFocused: this.props.lock && this.componentName,
    });
  };

  /** Inside a lock the session ends, and the person signs in with the new password. */
  private finish() {
    const { internal, navigation } = this.props;
    if (navigation?.isFocused()) return navigation.navigate("Login", { afterReset: true });
    const { text } = this.t.in("alerts");
    const alertTitle = text("PASSWORD_RESET_SUCCESS_TITLE");
    const alert = text("PASSWORD_RESET_SUCCESS");
    // Whoever has gone elsewhere meanwhile hears of it there.
    if (!internal) return Common.setAlert({ alertTitle, alert });
    this.setAlert({
      alertTitle,
      alert: `${alert} ${text("PASSWORD_RESET_SUCCESS_LOGOUT")}`,
      // The lock, and this form in it, are gone before the person has read it.
      whenFocused: "forced",
    });
    logout({ noOkMessage: true });
  }

  render() {
    const text = (key: TextKey<"auth", "reset">) => this.t.text(`reset.${key}`, "auth");
    const label = (key: TextKey<"auth", "reset">) => `${text(key)} *`;
    const lock = <FieldIcon picture="common/lock" />;
    return (
      <FormPage onClose={this.props.internal ? undefined : this.leave} isAsking={this.state.saving}>
        <Heading title={text("title")} />
        <TextField
          {...this.fields.field("email")}
          placeholder={label("email")}
          keyboardType="email-address"
          icon={<FieldIcon picture="common/mail" />}
        />
        <TextField
          {...this.fields.field("password")}
          placeholder={label("password")}
          secureTextEntry
          textContentType="newPassword"
          icon={lock}
        />
        <TextField
          {...this.fields.field("repeat")}
          placeholder={label("repeat")}
          secureTextEntry
          textContentType="newPassword"
          icon={lock}
        />
        <TextField
          {...this.fields.field("pin")}
          placeholder={label("pin")}
          secureTextEntry
          textContentType="none"
          keyboardType="number-pad"
          maxLength={CODE_LENGTH}
          icon={lock}
        />
        <AppButton text={text("reset").toUpperCase()} loading={this.state.saving} onPress={this.recover} />
      </FormPage>
    );
  }
}

export default withCommonContext(PasswordReset);
