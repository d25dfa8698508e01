import { StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { validateEmail } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { ContactLine } from "@/ui/contact-line";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

const SHORTEST = 3;
const SHORTEST_LETTER = 10;

const { feesPhone, sortingPhone, email } = settings.waste;

/** The offices for questions about waste, and a letter to them. */
export function WastesContact() {
  const { t } = useLang("wastes");
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="title">{t.text("contact.title")}</Text>
      <Text kind="body" style={styles.text}>
        {t.text("contact.text")}
      </Text>
      <Office topic="payments" phone={feesPhone} visit="subtitle1" address="text1" />
      <Office topic="sort" phone={sortingPhone} visit="subtitle2" address="text2" />
      <Text kind="heading" style={styles.topic}>
        {t.text("contact.form.title")}
      </Text>
      <Letter />
    </FormScroll>
  );
}

type Key = TextKey<"wastes", "contact">;

function Office({ topic, phone, visit, address }: { topic: Key; phone: string; visit: Key; address: Key }) {
  const { t } = useLang("wastes");
  return (
    <>
      <Text kind="heading" style={styles.topic}>
        {t.text(`contact.${topic}`)}
      </Text>
      <ContactLine icon="common/phone" link={`tel:${phone}`}>
        {inGroups(phone)}
      </ContactLine>
      <ContactLine icon="common/mail" link={`mailto:${email}`}>
        {email}
      </ContactLine>
      <Text kind="body" colour="blueLight" style={styles.text}>
        {`${t.text(`contact.${visit}`)}:`}
      </Text>
      <Text kind="body">{t.text(`contact.${address}`)}</Text>
    </>
  );
}

/** Groups the digits as usual for landline numbers. */
const inGroups = (phone: string) => phone.replace(/^(\d\d)(\d{3})(\d\d)(\d\d)$/, "$1 $2 $3 $4");

function Letter() {
  const { t } = useLang("wastes");
  const form = useForm("WastesContact", { name: "", email: "", card: "", text: "" });
  const label = (key: TextKey<"wastes", "contact.form">) => t.text(`contact.form.${key}`);

  /** The letter as it is sent, or undefined while something is missing. */
  const read = () => {
    const letter = form.values;
    const error = (key: TextKey<"wastes", "contact.errors">) => t.text(`contact.errors.${key}`);
    const { name, email, card, text } = letter;
    const isWrong = form.showErrors({
      name: name.length < SHORTEST && error("no_name"),
      email: !validateEmail(email) && error("no_email"),
      card: card !== "" && card.length < SHORTEST && error("no_card"),
      text: text.length < SHORTEST ? error("no_text") : text.length < SHORTEST_LETTER && error("short_text"),
    });
    return isWrong ? undefined : letter;
  };

  const send = async () => {
    const letter = read();
    if (!letter) return;
    const request = api.wastes.contact(letter);
    // Any reply means that it was sent, also an empty one.
    const { problem } = await ask(t, request, ["WASTES_CONTACT_NETWORK_FAILED_ERROR"], () => true);
    if (problem) form.showErrors(problem.errors);
    else form.end();
    Common.setAlert({ alert: problem ? problem.alert : t.text("WASTES_CONTACT_SUCCESS", "alerts") });
    return problem;
  };

  return (
    <View>
      <TextField {...form.field("name")} textContentType="name" placeholder={`${label("name")} *`} />
      <TextField {...form.field("email")} placeholder={`${label("email")} *`} keyboardType="email-address" />
      <TextField {...form.field("card")} placeholder={label("card")} />
      <TextField {...form.field("text")} placeholder={`${label("text")} *`} multiline multilineHeight={100} />
      <AppButton text={label("submit")} loading={form.isSending} onPress={() => form.send(send)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingBottom: 30 },
  text: { marginTop: 10 },
  topic: { marginTop: 30, marginBottom: 6 },
});
