import { Common } from "@/common";
import { translateBackendError } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { replyData, sleep } from "@/services/http";
import { AppButton } from "@/ui/app-button";
import type { AlertRequest } from "@/ui/balloon";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { singly } from "@/ui/single-press";
import { TextField } from "@/ui/text-field";
import { ArrowLink, FieldIcon, FormPage, Heading } from "./form-page";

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
    if (this.props.internal) this.props.onReset?.();
    else this.props.navigation?.navigate("PasswordReset");
  };

  recover = singly(async () => {
    if (this.state.recovering) return;
    const { email } = this.fields.read();
    if (this.fields.refuse({ email: !email && this.t.text("forgot.no_email", "auth") })) return;
    this.setState({ recovering: true });
    const late = sleep(LONGEST_WAIT).then(() => this.message("PASSWORD_RESET_NETWORK_FAILED_ERROR"));
    const outcome = await Promise.race([this.ask(email), late]);
    this.setState({ recovering: false });
    this.setAlert(outcome);
  });

  /** Sends the request; gives what the person is to be told. */
  private async ask(email: string): Promise<AlertRequest> {
    try {
      const data = replyData(await Common.API.auth.resetPassword(email));
      if (!data) return this.message("PASSWORD_RESET_NETWORK_UKNOWN_ERROR");
      if (data.error)
        return {
          alertTitle: this.t.text("PASSWORD_RESET_ERROR_TITLE", "alerts"),
          alert: translateBackendError(this.t, data.error),
        };
      return {
        ...this.message("PASSWORD_RESET_REQUEST_SUCCESS"),
        alertTitle: this.t.text("PASSWORD_RESET_SUCCESS_TITLE", "alerts"),
        onAlertClose: this.enterCode,
      };
    } catch {
      return this.message("PASSWORD_RESET_NETWORK_FAILED_ERROR");
    }
  }

  private message = (key: string): AlertRequest => ({ alert: this.t.text(key, "alerts") });

  render() {
    const text = (key: string) => this.t.text(`forgot.${key}`, "auth");
    return (
      <FormPage onClose={this.props.internal ? undefined : this.leave}>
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
