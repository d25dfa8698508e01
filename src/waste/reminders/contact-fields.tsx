import type { Translator } from "@/i18n";
import { useLang } from "@/services/context";
import { validateEmail } from "@/services/text";
import type { Form } from "@/ui/form";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { isPhoneNumber, withoutPrefix } from "../phone-number";

export interface Contact {
  email: string;
  phone: string;
}

export const NOT_SENT = ["ANIMALS_SUBMIT_NETWORK_FAILED_ERROR"] as const;

/** The errors in the fields. One of the two contacts is enough. */
export function contactErrors({ email, phone }: Contact, t: Translator<"wastes">) {
  return {
    email:
      !email && !phone
        ? t.text("notif.errors.missed_phone_and_email")
        : email !== "" && !validateEmail(email) && t.text("notif.errors.wrong_email"),
    phone: phone !== "" && !isPhoneNumber(phone) && t.text("notif.errors.wrong_phone"),
  };
}

/** The address and the number that get the reminders. */
export function ContactFields({
  form,
  page,
}: {
  form: Pick<Form<Contact>, "field">;
  page: "subscribe_page" | "resign_page";
}) {
  const { t } = useLang("wastes");
  return (
    <>
      <Text kind="body">{t.text(`notif.${page}.email_title`)}</Text>
      <TextField
        {...form.field("email")}
        placeholder={`${t.text(`notif.${page}.email`)} *`}
        keyboardType="email-address"
        icon="common/mail"
      />
      <Text kind="body">{t.text(`notif.${page}.phone_title`)}</Text>
      <TextField
        {...form.field("phone")}
        placeholder={t.text(`notif.${page}.phone`)}
        keyboardType="phone-pad"
        formatText={withoutPrefix}
        icon="common/phone"
      />
    </>
  );
}
