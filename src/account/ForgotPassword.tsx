import { Common } from "@/common";
import type { AlertKey, TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { sleep } from "@/services/http";
import { AppButton } from "@/ui/app-button";
import type { AlertRequest } from "@/ui/balloon";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { FieldIcon, TextField } from "@/ui/text-field";
import { ArrowLink, FormPage, Heading } from "./form-page";

/** The city sends the letter at once; who hears nothing for this long is told so, and may try again. */
const LONGEST_WAIT = 10_000;

interface Props {
  /** The form is part of a lock, which has its own way back. */
  internal?: boolean;
  /** Inside a lock: the person has the code, or is about to get it. */
  onReset?: () => void;
}

/** Asks the city for a letter with a code, with which a new password can be set. */
class ForgotPassword extends ScreenBase<Props, { recovering: boolean }> {
  static componentName = "ForgotPassword";
  state = { recovering: false };
  fields = new FormFields({ email: "" }, () => this.forceUpdate());
  backPress = this.props.internal ? undefined : this.leave;

  enterCode = () => {
    const { internal, onReset, navigation } = this.props;
    if (internal) onReset?.();
    // The answer may come when she is elsewhere.
    else if (navigation?.isFocused()) navigation.navigate("PasswordReset");
  };

  recover = async () => {
    const { email } = this.fields.read();
    if (this.fields.refuse({ email: !email && this.t.text("forgot.no_email", "auth") })) return;
    this.setState({ recovering: true });
    const late = sleep(LONGEST_WAIT).then(() => this.message("NETWORK_MAY_HAVE_ARRIVED"));
    const outcome = await Promise.race([this.ask(email), late]);
    this.setState({ recovering: false });
    Common.setAlert({ ...outcome, whenFocused: this.props.lock && this.componentName });
  };

  /** Sends the request; gives what the person is to be told. */
  private async ask(email: string): Promise<AlertRequest> {
    const { problem } = await ask(this.t, api.auth.resetPassword(email), [
      "PASSWORD_RESET_NETWORK_FAILED_ERROR",
    ]);
    if (problem)
      return { alertTitle: this.t.text("PASSWORD_RESET_ERROR_TITLE", "alerts"), alert: problem.alert };
    return {
      ...this.message("PASSWORD_RESET_REQUEST_SUCCESS"),
      alertTitle: this.t.text("PASSWORD_RESET_SUCCESS_TITLE", "alerts"),
      onAlertClose: this.enterCode,
    };
  }

  private message = (key: AlertKey): AlertRequest => ({ alert: this.t.text(key, "alerts") });

  render() {
    const text = (key: TextKey<"auth", "forgot">) => this.t.text(`forgot.${key}`, "auth");
    return (
      <FormPage onClose={this.props.internal ? undefined : this.leave} isAsking={this.state.recovering}>
        <Heading title={text("title")} text={text("instr")} />
        <TextField
          {...this.fields.field("email")}
          placeholder={`${text("email")} *`}
          keyboardType="email-address"
          icon={<FieldIcon picture="common/mail" />}
        />
        <ArrowLink text={text("get_pin")} onPress={this.enterCode} />
        <AppButton
          text={text("title").toUpperCase()}
          loading={this.state.recovering}
          onPress={this.recover}
        />
      </FormPage>
    );
  }
}

export default withCommonContext(ForgotPassword);
