import { useState } from "react";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import type { PasswordReply } from "@/services/api/cards";
import { deliver } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import { renewSession } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { useFormFields } from "@/ui/form/form-fields";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { findPassword } from "../new-password";
import type { TabProps } from "./CardsPersonEdit";
import { passwordErrors } from "./changes";
import { Page } from "./page";

export function PasswordChangeTab({ person, onSaved }: TabProps) {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  const { profile } = useProfile();
  const fields = useFormFields({ old: "", new: "", repeat: "" });
  const [isSaving, setSaving] = useState(false);

  const save = async () => {
    const typed = fields.values;
    if (fields.showErrors(passwordErrors(typed, (error) => t.text(`errors.${error}`)))) return;
    setSaving(true);
    const { person_id: personId = "", email = "" } = person;
    const { data, problem } = await deliver<PasswordReply, NonNullable<PasswordReply["info"]>>(t, {
      what: `PasswordChange ${personId}`,
      send: () =>
        api.cards.changePassword({ personId, email, oldPassword: typed.old, newPassword: typed.new }),
      alerts: ["PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR"],
      read: ({ info }) => info,
      find(options) {
        // The session of this login replaces the key that was lost, unless this is the password of another person.
        const isOwn = profile && profile.person_id === person.person_id;
        return findPassword(t, { email, password: typed.new }, options, isOwn);
      },
    });
    setSaving(false);
    if (problem) {
      const { password, repeat_password } = problem.errors;
      const wrong = t.text("errors.bad");
      fields.showErrors({ old: password && wrong, repeat: repeat_password && wrong });
      return Common.setAlert({ alert: problem.alert });
    }
    // The city has given the session a new key, which all further requests need.
    const { key, token } = data;
    if (key && token) renewSession({ key, token });
    onSaved();
    Common.setAlert({ alert: t.text("PROFILE_PASSWORD_CHANGE_SUCCESS", "alerts"), onSettled: leave });
  };

  const field = (name: "old" | "new" | "repeat", label: TextKey<"cards">) => (
    <TextField
      {...fields.field(name)}
      placeholder={`${t.text(label)} *`}
      secureTextEntry
      textContentType={name === "old" ? "password" : "newPassword"}
      icon="common/lock"
    />
  );
  return (
    <Page hint={t.text("pass_rule")} isSaving={isSaving}>
      {field("old", "old_pass")}
      {field("new", "new_pass_hint")}
      {field("repeat", "pass_repeat_hint")}
      <AppButton text={t.text("change_pass").toUpperCase()} loading={isSaving} onPress={save} />
    </Page>
  );
}
