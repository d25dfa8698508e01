import type { PictureName } from "@assets/pictures";
import { useState } from "react";
import { StyleSheet, type TextInputProps, View } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { filterZip } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { settleNumber } from "@/ui/form/street-number";
import { NotSaved } from "@/ui/not-saved";
import { useIsThere, useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import { type Contact, contactErrors } from "./changes";
import { GroupTitle, Page } from "./page";
import type { TabProps } from "./tabs";

const editable = [
  "phone",
  "address_street",
  "address_nr",
  "address_apartment_nr",
  "address_postcode",
  "address_city",
] as const satisfies (keyof Contact)[];

const fixed = ["firstname", "lastname", "pesel", "email"] as const;

type Field = (typeof editable)[number] | (typeof fixed)[number];

/** The two numbers have none: they share a row, and their labels need the room. */
const icons: Partial<Record<Field, PictureName>> = {
  firstname: "menu/profile",
  lastname: "menu/profile",
  pesel: "menu/card",
  phone: "menu/phone",
  email: "common/mail",
  address_street: "common/location",
  address_postcode: "common/location",
  address_city: "common/location",
};

/** What the phone may fill in about its owner. For a member of the household it fills in nothing. */
const ownContents: Partial<Record<Field, TextInputProps["textContentType"]>> = {
  phone: "telephoneNumber",
  address_street: "fullStreetAddress",
  address_postcode: "postalCode",
  address_city: "addressCity",
};

const textsOf = (person: PersonRecord) =>
  Object.fromEntries([...fixed, ...editable].map((field) => [field, String(person[field] ?? "")])) as Record<
    Field,
    string
  >;

/** A person's name and numbers, and how the city can reach them. */
export function PersonDataTab({ person, editEnabled, onSaved }: TabProps) {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  const { profile } = useProfile();
  const isThere = useIsThere();
  const known = textsOf(person);
  // The record may have been changed on another phone: then the form follows it.
  const form = useForm(`PersonDataTab ${person.person_id}`, known);
  const [isEditing, setEditing] = useState(editEnabled || form.isBegun);

  const save = async () => {
    const texts = form.values;
    const contact = Object.fromEntries(editable.map((name) => [name, texts[name]])) as unknown as Contact;
    if (form.showErrors(contactErrors(contact, person.phone, (error) => t.text(`errors.${error}`)))) return;
    const { problem } = await ask(
      t,
      api.cards.changePersonAddress({
        personId: person.id || person.person_id || "",
        street: contact.address_street,
        number: contact.address_nr,
        apartmentNumber: contact.address_apartment_nr,
        postcode: contact.address_postcode,
        city: contact.address_city,
        phone: contact.phone,
      }),
      ["PROFILE_CHANGE_NETWORK_FAILED_ERROR"],
    );
    if (problem) {
      const isShownThere = form.showErrors(problem.errors) && isThere();
      if (!isShownThere) Common.setAlert({ alert: problem.alert });
      return;
    }
    onSaved(contact);
    form.end();
    Common.setAlert({ alert: t.text("PROFILE_CHANGE_SUCCESS", "alerts"), onSettled: leave });
  };

  /** Drops the changes, which the form would otherwise keep. The fields show the city's record again. */
  const giveUp = () => {
    form.end();
    setEditing(false);
    // The city may have stored a change whose answer was lost.
    onSaved();
  };

  const isOwn = profile && profile.person_id === person.person_id;
  const field = (name: Field, label: string, more: object = {}) => {
    const isOpen = isEditing && (editable as readonly string[]).includes(name);
    return (
      <TextField
        {...form.field(name)}
        placeholder={label}
        readonly={!isOpen}
        shrinks={!isOpen}
        textContentType={isOwn ? ownContents[name] : "none"}
        icon={icons[name]}
        {...more}
      />
    );
  };
  return (
    <Page hint={t.text("personal_hint")} isSaving={form.isSending}>
      <NotSaved when={form.isBegun} />
      <GroupTitle>{t.text("personal_info")}</GroupTitle>
      {field("firstname", t.text("name1"))}
      {field("lastname", t.text("lastname1"))}
      {field("pesel", t.text(person.is_foreigner ? "docnum1" : "pesel"))}
      <GroupTitle>{t.text("personal_contact")}</GroupTitle>
      {field("phone", t.text("phone"), { keyboardType: "phone-pad" })}
      {field("email", t.text("email_hint"), { keyboardType: "email-address" })}
      <GroupTitle>{t.text("personal_address")}</GroupTitle>
      {field("address_street", `${t.text("street1")} *`, {
        // What the city has isn't taken apart: some streets have a number in their name.
        onBlur: () =>
          form.values.address_street !== known.address_street &&
          settleNumber(form, {
            street: "address_street",
            house: "address_nr",
            apartment: "address_apartment_nr",
          }),
      })}
      <View style={styles.row}>
        <View style={styles.half}>{field("address_nr", `${t.text("house1")} *`)}</View>
        <View style={styles.half}>{field("address_apartment_nr", t.text("locale1"))}</View>
      </View>
      {field("address_postcode", `${t.text("zip1")} *`, {
        keyboardType: "number-pad",
        maxLength: 6,
        formatText: filterZip,
      })}
      {field("address_city", `${t.text("city1")} *`)}
      {isEditing ? (
        <>
          <AppButton
            key="save"
            text={t.text("save", "common")}
            loading={form.isSending}
            onPress={() => form.send(save)}
          />
          <AppButton
            key="cancel"
            mode="framed"
            text={t.text("cancel", "common").toUpperCase()}
            disabled={form.isSending}
            onPress={giveUp}
          />
        </>
      ) : (
        <AppButton
          key="edit"
          mode="framed"
          text={t.text("edit", "common")}
          onPress={() => setEditing(true)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
});
