import { StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, messageOf } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { validateEmail } from "@/services/text";
import { ContactLine } from "@/ui/contact-line";
import { useForm } from "@/ui/form";
import { Resting } from "@/ui/form/resting";
import { SendWithConsent } from "@/ui/form/send-with-consent";
import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { CityEmblem } from "../about/outline";
import { MessagePage } from "./message-page";

const SHORTEST_MESSAGE = 10;
const UNKNOWN = "Niezalogowany";

/** How to reach the city's contact centre, and a message to it. */
export default screen("Contact", (begun) => (
  <MessagePage title={useLang("contact").t.text("title")}>
    <CityEmblem />
    <Office />
    <Letter {...begun} />
  </MessagePage>
));

function Office() {
  const { t } = useLang("contact");
  const { phone, email, postcode } = settings.contact;
  return (
    <View style={styles.address}>
      <ContactLine icon="common/location">
        <Text weight="bold">{t.text("address1")}</Text>
        {`\n${t.text("address2")}\n${postcode}`}
      </ContactLine>
      <ContactLine icon="common/phone" link={`tel:${phone.replaceAll(" ", "")}`}>
        {phone}
      </ContactLine>
      <ContactLine icon="common/mail" link={`mailto:${email}`}>
        {email}
      </ContactLine>
    </View>
  );
}

/** If another screen gives the beginning of a letter, that is another form. */
function Letter({ subject = "", text = "" }: RouteParameters<"Contact">) {
  const { t } = useLang("contact");
  const { profile } = useProfile();
  const { setAlert, leave } = useScreen();
  const { email = "" } = profile || {};
  const form = useForm(`Contact ${subject} ${text}`, { email, subject, text, isTicked: false });

  /** The letter as it is sent, or undefined while something is missing. */
  const read = () => {
    const { email, subject, text } = form.values;
    const error = (key: TextKey<"contact", "errors">) => t.text(`errors.${key}`);
    const isEmpty = form.field("text").value.get() === "";
    const isWrong = form.showErrors({
      email: !validateEmail(email) && error("no_email"),
      subject: !subject && error("no_topic"),
      text: isEmpty ? error("no_text") : text.length < SHORTEST_MESSAGE && error("text_too_short"),
    });
    return isWrong ? undefined : { email, subject, text };
  };

  const send = async () => {
    const letter = read();
    if (!letter) return;
    const { firstname, lastname = "", phone = "" } = profile || {};
    const sender = {
      name: profile ? `${firstname} ${lastname}` : UNKNOWN,
      firm: "Not set/not supported",
      phone: profile ? phone : UNKNOWN,
      agreement: true,
    };
    const { problem } = await ask(t, api.contact.submit({ ...letter, ...sender }), [
      "CONTACT_NETWORK_FAILED_ERROR",
    ]);
    const { text } = t.in("alerts");
    if (problem) {
      form.showErrors(problem.errors);
      Common.setAlert(messageOf(problem, text("CONTACT_NETWORK_FAILED_ERROR_TITLE")));
      return problem;
    }
    form.end();
    Common.setAlert({
      alertTitle: text("CONTACT_SUCCESS_TITLE"),
      alert: text("CONTACT_SUCCESS"),
      onSettled: leave,
    });
  };

  return (
    <Resting when={form.isSending}>
      <TextField {...form.field("email")} placeholder={`${t.text("email")} *`} keyboardType="email-address" />
      <TextField {...form.field("subject")} placeholder={`${t.text("topic")} *`} />
      <TextField
        {...form.field("text")}
        placeholder={`${t.text("text")} *`}
        multiline
        multilineHeight={100}
      />
      <SendWithConsent
        position={2}
        ticked={form.values.isTicked}
        onTick={(isTicked) => form.set({ isTicked })}
        label={t.text("send", "common")}
        isSending={form.isSending}
        onSend={(isAgreed) =>
          isAgreed ? form.send(send) : setAlert({ alert: t.text("CONTACT_AGREEMENTS_ERROR", "alerts") })
        }
      />
    </Resting>
  );
}

const styles = StyleSheet.create({
  address: { marginBottom: 20 },
});
