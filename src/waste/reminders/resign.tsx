import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Done } from "../done";
import { ContactFields, contactErrors, NOT_SENT } from "./contact-fields";
import { subscribers } from "./queries";

/** The form to end the reminders. */
export function WastesNotifResign() {
  const { t } = useLang("wastes");
  const form = useForm("WastesNotifResign", { email: "", phone: "" });
  const farewell = t.text("notif.resign_page.resigned");

  const send = async () => {
    const contact = form.values;
    if (form.showErrors(contactErrors(contact, t))) return;
    const { problem } = await ask(t, api.wastes.unsubscribe(contact), NOT_SENT, subscribers);
    if (problem) return Common.setAlert({ alert: problem.alert });
    form.end(farewell);
  };

  if (form.hasEnded)
    return (
      <Done back={t.text("notif.resign_page.return")}>
        <Text kind="entry">{farewell}</Text>
      </Done>
    );
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="entry">{t.text("notif.resign_page.title")}</Text>
      <ContactFields form={form} page="resign_page" />
      <AppButton
        text={t.text("notif.resign_page.submit").toUpperCase()}
        loading={form.isSending}
        onPress={() => form.send(send)}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { gap: 10, paddingTop: 20, paddingBottom: 30 } });
