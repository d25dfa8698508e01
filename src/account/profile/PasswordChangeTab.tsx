import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { useLang, useProfile } from "@/services/context";
import { from, record, text } from "@/services/replies";
import { renewSession } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { findPassword } from "../new-password";
import { type Passwords, passwordErrors } from "./changes";
import { Page } from "./page";
import type { TabProps } from "./tabs";

export function PasswordChangeTab({ person, onSaved }: TabProps) {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  const { profile } = useProfile();
  const form = useForm(`PasswordChange ${person.person_id}`, {
    oldPassword: "",
    newPassword: "",
    repeatPassword: "",
  });

  const { person_id: personId = "", email = "" } = person;
  const deliver = useDelivery(form, {
    // The session of this login replaces the key that was lost, unless this is the password of another person.
    find: findPassword(t, profile && profile.person_id === person.person_id),
    onDone({ key, token }) {
      // The city has given the session a new key, which all further requests need.
      if (key && token) renewSession({ key, token });
      form.end();
      onSaved();
      Common.setAlert({ alert: t.text("PROFILE_PASSWORD_CHANGE_SUCCESS", "alerts"), onSettled: leave });
    },
  });
  const save = async () => {
    const typed = form.values;
    if (form.showErrors(passwordErrors(typed, (error) => t.text(`errors.${error}`)))) return;
    const problem = await deliver({
      clue: { email, password: typed.newPassword },
      send: () =>
        api.cards.changePassword({
          personId,
          email,
          oldPassword: typed.oldPassword,
          newPassword: typed.newPassword,
        }),
      alerts: ["PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR"],
      doubtAlert: "PASSWORD_MAY_HAVE_CHANGED",
      read: from({ info: record({}, { key: text, token: text }) }, ({ info }) => info),
    });
    if (!problem) return;
    const { password, repeat_password } = problem.errors;
    const wrong = t.text("errors.bad");
    form.showErrors({ oldPassword: password && wrong, repeatPassword: repeat_password && wrong });
    Common.setAlert({ alert: problem.alert });
  };

  const field = (name: keyof Passwords, label: TextKey<"cards">) => (
    <TextField
      {...form.field(name)}
      placeholder={`${t.text(label)} *`}
      secureTextEntry
      textContentType={name === "oldPassword" ? "password" : "newPassword"}
      icon="common/lock"
    />
  );
  return (
    <Page hint={t.text("pass_rule")} isSaving={form.isSending}>
      <RestingForm isInPage form={form}>
        {field("oldPassword", "old_pass")}
        {field("newPassword", "new_pass_hint")}
        {field("repeatPassword", "pass_repeat_hint")}
        <AppButton
          text={t.text("change_pass").toUpperCase()}
          loading={form.isSending}
          onPress={() => form.send(save)}
        />
      </RestingForm>
    </Page>
  );
}
