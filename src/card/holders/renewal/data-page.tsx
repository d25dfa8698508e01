import type { TextKey } from "@/i18n";
import { useLang, useProfile } from "@/services/context";
import { filterZip, validatePhoneNumber } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import type { PageProps } from "./form";
import { Notice } from "./notice";
import { RenewalPage } from "./page";

/** The holder's data, to be checked. */
export function DataPage({ person, form }: PageProps) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  /** The signed-in person declares that the data is true. */
  const { profile } = useProfile();
  const { firstname = "", lastname = "", email = "" } = profile || {};
  const label = (key: TextKey<"cards", "submit.form">) => t.text(`submit.form.${key}`);
  const error = (key: TextKey<"cards", "submit.form.errors">) => t.text(`submit.form.errors.${key}`);
  const confirm = () => {
    const { phone, street, house, zip, city } = form.values;
    const isWrong = form.showErrors({
      phone: phone ? !validatePhoneNumber(phone) && error("bad_phone") : error("no_phone"),
      street: street.length < 2 && error("no_street"),
      house: !house && error("no_house"),
      zip: zip.replaceAll("-", "").length < 5 && error("no_zip"),
      city: city.length < 2 && error("no_city"),
    });
    if (!isWrong) form.go("basis");
  };
  const write = () =>
    navigation?.navigate("Contact", {
      subject: label("contact_subject"),
      text: `${label("contact_text")}${firstname} ${lastname}`,
    });
  return (
    <RenewalPage onNext={confirm} label={label("confirm")}>
      <Text kind="title">{label("title")}</Text>
      <Text kind="body">{label("text")}</Text>
      <Text kind="heading">{label("title_personal")}</Text>
      {(["firstname", "lastname", "pesel"] as const).map((field) => (
        <Text key={field} kind="body">
          {`${label(field === "firstname" ? "name" : field)}: ${person[field] ?? ""}`}
        </Text>
      ))}
      <Notice text={label("important")} />
      <Text kind="heading">{label("title_contact")}</Text>
      <TextField {...form.field("phone")} placeholder={label("phone")} keyboardType="phone-pad" />
      <Text kind="body">{`${label("email")}: ${email}`}</Text>
      <Text kind="heading">{label("title_address")}</Text>
      <TextField {...form.field("street")} placeholder={label("street")} />
      <TextField {...form.field("house")} placeholder={label("house")} />
      <TextField {...form.field("locale")} placeholder={label("apartment")} />
      <TextField
        {...form.field("zip")}
        placeholder={label("zip")}
        keyboardType="phone-pad"
        maxLength={6}
        formatText={filterZip}
      />
      <TextField {...form.field("city")} placeholder={label("city")} />
      <AppButton mode="framed" text={label("contact").toUpperCase()} onPress={write} />
    </RenewalPage>
  );
}
