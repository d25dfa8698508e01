import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import { from, text } from "@/services/replies";
import { validateEmail } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { useOpened } from "@/ui/pages";
import { useIsThere } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

/** Asks the city to e-mail the link to a notice. */
export function LinkForm({ noticeId }: { noticeId: number }) {
  const { t } = useLang("eto");
  const { profile } = useProfile();
  const { back } = useOpened();
  const isThere = useIsThere();
  const form = useForm(`NoticeLink ${noticeId}`, { email: (profile || undefined)?.email ?? "" });

  const send = async () => {
    const { email } = form.values;
    const error = email ? !validateEmail(email) && t.text("errors.no_email") : t.text("errors.no_email1");
    if (form.showErrors({ email: error })) return;
    const { problem } = await ask(
      t,
      api.eto.submit({ email, contentId: noticeId }),
      ["ETO_EMAIL_NETWORK_FAILED_ERROR", "ETO_EMAIL_NETWORK_UNKNOWN_ERROR"],
      from({ result: text }, ({ result }) => result === "unknown_assumed_ok" || null),
    );
    if (problem) return Common.setAlert({ alert: problem.alert });
    form.end();
    Common.setAlert({ alert: t.text("ETO_EMAIL_SENT", "alerts"), onSettled: () => isThere() && back() });
  };

  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="body" style={styles.hint}>
        {t.text("provide_email")}
      </Text>
      <TextField {...form.field("email")} placeholder={`${t.text("email")} *`} keyboardType="email-address" />
      <AppButton
        text={t.text("send").toUpperCase()}
        loading={form.isSending}
        onPress={() => form.send(send)}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { gap: 25, paddingVertical: 35 },
  hint: { paddingHorizontal: 20, textAlign: "center" },
});
