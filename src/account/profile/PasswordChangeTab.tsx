import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { deliver } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { from, record, text } from "@/services/replies";
import { renewSession, type SessionKeys } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { Settled } from "@/ui/form/settled";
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
  /** The form forgets the password when its page closes, but what is under way still needs it. */
  const find =
    ({ newPassword: password }: Passwords) =>
    (options: RequestOptions) => {
      // The session of this login replaces the key that was lost, unless this is the password of another person.
      const isOwn = profile && profile.person_id === person.person_id;
      return findPassword(t, { email, password }, options, isOwn);
    };
  const finish = ({ key, token }: Partial<SessionKeys>) => {
    // The city has given the session a new key, which all further requests need.
    if (key && token) renewSession({ key, token });
    form.end();
    onSaved();
    Common.setAlert({ alert: t.text("PROFILE_PASSWORD_CHANGE_SUCCESS", "alerts"), onSettled: leave });
  };
  const save = async () => {
    const typed = form.values;
    if (form.showErrors(passwordErrors(typed, (error) => t.text(`errors.${error}`)))) return;
    const { data, problem } = await deliver(t, {
      what: form,
      find: find(typed),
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
    if (data) return finish(data);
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
      <Settled isInPage form={form} find={find(form.values)} onDone={finish}>
        {field("oldPassword", "old_pass")}
        {field("newPassword", "new_pass_hint")}
        {field("repeatPassword", "pass_repeat_hint")}
        <AppButton
          text={t.text("change_pass").toUpperCase()}
          loading={form.isSending}
          onPress={() => form.send(save)}
        />
      </Settled>
    </Page>
  );
}
