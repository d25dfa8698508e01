import { Common } from "@/common";
import { translateBackendError } from "@/i18n";
import { secureStorage } from "@/platform/storage";
import type { PasswordRefusal } from "@/services/api/cards";
import { refusalData, replyData } from "@/services/http";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { singly } from "@/ui/single-press";
import { TextField } from "@/ui/text-field";
import { FieldIcon } from "../form-page";
import type { TabProps } from "./CardsPersonEdit";
import { passwordErrors } from "./changes";
import { Page } from "./page";

export class PasswordChangeTab extends ScreenBase<TabProps, { saving: boolean }> {
  static componentName = "PasswordChangeTab";
  state = { saving: false };
  fields = new FormFields({ old: "", new: "", repeat: "" }, () => this.forceUpdate());

  save = singly(async () => {
    if (this.state.saving) return;
    const { old, new: fresh, repeat } = this.fields.read();
    const typed = { old: old.trim(), new: fresh.trim(), repeat: repeat.trim() };
    if (this.fields.refuse(passwordErrors(typed, (error) => this.text(`errors.${error}`)))) return;
    const { person } = this.props;
    this.setState({ saving: true });
    try {
      const data = replyData(
        await Common.API.cards.changePassword({
          personId: person.person_id ?? "",
          email: person.email ?? "",
          oldPassword: typed.old,
          newPassword: typed.new,
        }),
      );
      this.setState({ saving: false });
      if (data?.error) this.say(translateBackendError(this.t, data.error));
      else if (data?.errors) this.refuse(data.errors);
      else if (data?.info) this.leaveChanged(data.info);
      else this.say(this.t.text("PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR", "alerts"));
    } catch (failure) {
      this.setState({ saving: false });
      const message = refusalData(failure)?.message;
      const reason =
        message?.type === "error" && message.content && translateBackendError(this.t, message.content);
      this.say(reason || this.t.text("PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR", "alerts"));
    }
  });

  private refuse(refusal: PasswordRefusal) {
    if (typeof refusal === "string") return this.say(refusal);
    const { password, repeat_password } = refusal;
    const wrong = this.text("errors.bad");
    this.fields.refuse({ old: password && wrong, repeat: repeat_password && wrong });
    const reasons = [password, repeat_password].filter(Boolean).join(". ");
    if (reasons) this.say(reasons);
  }

  /** The city has given the session a new key; requests from now on need it. */
  private leaveChanged({ key, token }: { key?: string; token?: string }) {
    if (key && token) {
      Object.assign(Common, { key, token });
      secureStorage.set("KEY", key);
      secureStorage.set("TOKEN", token);
    }
    const { onSaved, leave } = this.props;
    this.setAlert({
      alert: this.t.text("PROFILE_PASSWORD_CHANGE_SUCCESS", "alerts"),
      onSettled: () => {
        onSaved();
        leave();
      },
    });
  }

  private say(alert: string) {
    this.setAlert({ alert });
  }

  private text = (key: string) => this.t.text(key, "cards");

  render() {
    const field = (name: "old" | "new" | "repeat", label: string) => (
      <TextField
        {...this.fields.field(name)}
        placeholder={`${this.text(label)} *`}
        secureTextEntry
        textContentType={name === "old" ? "password" : "newPassword"}
        icon={<FieldIcon picture="common/lock" />}
      />
    );
    return (
      <Page hint={this.text("pass_rule")}>
        {field("old", "old_pass")}
        {field("new", "new_pass_hint")}
        {field("repeat", "pass_repeat_hint")}
        <AppButton
          text={this.text("change_pass").toUpperCase()}
          loading={this.state.saving}
          onPress={this.save}
        />
      </Page>
    );
  }
}
