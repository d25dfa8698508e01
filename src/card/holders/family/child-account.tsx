import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { MailFields } from "@/account";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { from, number } from "@/services/replies";
import { readPerson } from "@/services/session";
import { validateEmail } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import type { FamilyMember } from "./member";
import { renewFamily, useChangeMember } from "./queries";

/** The longest error that can be read under a field. */
const LONGEST = 40;

/** Gives a child a login of its own. */
export function ChildAccount({ member, onClose }: { member: FamilyMember; onClose: () => void }) {
  const { id, has_account } = member;
  const { t } = useLang("cards");
  const form = useForm(`ChildAccount ${id}`, {
    email: "",
    emailRepeat: "",
    password: "",
    password_repeat: "",
  });
  const changeMember = useChangeMember();
  useWhenTrue(Boolean(has_account), onClose);

  const find = async (options: RequestOptions) => {
    const request = api.cards.getPerson({ personId: id }, options);
    const { data } = await ask(t, request, ["PROFILE_NETWORK_FAILED_ERROR"], readPerson);
    return data && (data.has_account || null);
  };
  const onDone = () => {
    changeMember(id, () => ({ has_account: true }));
    renewFamily();
    if (form.end()) Common.setAlert({ alert: t.text("CARDS_FAMILY_CHILD_ACC_CREATE_SUCCESS", "alerts") });
  };
  const deliver = useDelivery(form, { find, onDone });
  const send = async () => {
    const { email, emailRepeat, ...typed } = form.values;
    const password = typed.password.trim();
    const repeat = typed.password_repeat.trim();
    const isWrong = form.showErrors({
      email: !validateEmail(email) && t.text("errors.no_email"),
      emailRepeat: !validateEmail(emailRepeat)
        ? t.text("errors.no_email_repeat")
        : email !== emailRepeat && t.text("errors.bad_email_repeat"),
      password: !password && t.text("errors.no_pass"),
      password_repeat:
        password !== repeat ? t.text("errors.bad_pass_repeat") : !repeat && t.text("errors.no_pass_repeat"),
    });
    if (isWrong) return;
    const problem = await deliver({
      send: () => api.cards.makeChildAccount({ personId: id, email, password }),
      alerts: [
        "CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_FAILED_ERROR",
        "CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_UKNNOWN_ERROR",
      ],
      read: from({ status: number }, ({ status }) => status >= 0 || null),
    });
    if (!problem) return;
    renewFamily();
    form.tell(t, problem, LONGEST);
  };

  const lock = {
    secureTextEntry: true,
    textContentType: "newPassword",
    icon: "common/lock",
  } as const;
  return (
    <FormScroll pageStyle={styles.page}>
      <RestingForm form={form}>
        <View style={[styles.form, LayoutStyles.get().fieldsContainer]}>
          <Text kind="body">{t.text("set_child_acc")}</Text>
          <Text kind="heading" colour="familyBlue" style={styles.heading}>
            {t.text("enter_email")}
          </Text>
          <MailFields fields={form} />
          <Text kind="heading" colour="familyBlue" style={styles.heading}>
            {t.text("enter_pass")}
          </Text>
          <TextField {...form.field("password")} {...lock} placeholder={`${t.text("new_pass_hint")} *`} />
          <TextField
            {...form.field("password_repeat")}
            {...lock}
            placeholder={`${t.text("pass_repeat_hint")} *`}
          />
          <Text kind="small">{t.text("pass_rule")}</Text>
          <AppButton
            text={t.text("set_email_and_pass").toUpperCase()}
            loading={form.isSending}
            onPress={() => form.send(send)}
          />
        </View>
      </RestingForm>
    </FormScroll>
  );
}

/**
 * Calls `onTrue` as soon as the record says that the child has an account, since the reply to the form may have
 * been lost.
 */
function useWhenTrue(isTrue: boolean, onTrue: () => void) {
  const act = useEffectEvent(onTrue);
  useEffect(() => {
    if (isTrue) act();
  }, [isTrue]);
}

const styles = StyleSheet.create({
  page: { paddingVertical: 20 },
  form: { gap: 6 },
  heading: { marginTop: 14, marginBottom: 6 },
});
