import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { renewSession } from "@/services/session";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { FieldIcon, TextField } from "@/ui/text-field";
import type { TabProps } from "./CardsPersonEdit";
import { passwordErrors } from "./changes";
import { Page } from "./page";

export class PasswordChangeTab extends ScreenBase<TabProps, { saving: boolean }> {
  static componentName = "PasswordChangeTab";
  state = { saving: false };
  fields = new FormFields({ old: "", new: "", repeat: "" }, () => this.forceUpdate());

  save = async () => {
    const { old, new: fresh, repeat } = this.fields.read();
    const typed = { old: old.trim(), new: fresh.trim(), repeat: repeat.trim() };
    if (this.fields.refuse(passwordErrors(typed, (error) => this.text(`errors.${error}`)))) return;
    const { person } = this.props;
    this.setState({ saving: true });
    const change = {
      personId: person.person_id ?? "",
      email: person.email ?? "",
      oldPassword: typed.old,
      newPassword: typed.new,
    };
    const { data, problem } = await ask(
      this.t,
      api.cards.changePassword(change),
      ["PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR"],
      ({ info }) => info,
    );
    this.setState({ saving: false });
    if (data) return this.leaveChanged(data);
    const { password, repeat_password } = problem.errors;
    const wrong = this.text("errors.bad");
    this.fields.refuse({ old: password && wrong, repeat: repeat_password && wrong });
    Common.setAlert({ alert: problem.alert });
  };

  /** The city has given the session a new key; requests from now on need it. */
  private leaveChanged({ key, token }: { key?: string; token?: string }) {
    if (key && token) renewSession({ key, token });
    const { onSaved, leave } = this.props;
    onSaved();
    Common.setAlert({ alert: this.t.text("PROFILE_PASSWORD_CHANGE_SUCCESS", "alerts"), onSettled: leave });
  }

  private text = (key: TextKey<"cards">) => this.t.text(key, "cards");

  render() {
    const field = (name: "old" | "new" | "repeat", label: TextKey<"cards">) => (
      <TextField
        {...this.fields.field(name)}
        placeholder={`${this.text(label)} *`}
        secureTextEntry
        textContentType={name === "old" ? "password" : "newPassword"}
        icon={<FieldIcon picture="common/lock" />}
      />
    );
    return (
      <Page hint={this.text("pass_rule")} isSaving={this.state.saving}>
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
