import type { PictureName } from "@assets/pictures";
import { StyleSheet, type TextInputProps, View } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { openDraft } from "@/services/drafts";
import type { PersonRecord } from "@/services/session";
import { filterZip } from "@/services/text";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase } from "@/ui/screen";
import { FieldIcon, TextField } from "@/ui/text-field";
import type { TabProps } from "./CardsPersonEdit";
import { type Contact, contactErrors } from "./changes";
import { GroupTitle, Page } from "./page";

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

/** The two numbers share a row: their labels need the room. */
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

/** What the phone knows of its owner; a member of the household is somebody else. */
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

interface State {
  editEnabled: boolean;
  saving: boolean;
}

/** Who the person is, and where the city can reach them. */
export class PersonDataTab extends ScreenBase<TabProps, State> {
  static componentName = "PersonDataTab";
  /** Only what she couldn't save waits here: whoever leaves without saving means it. */
  private readonly failed = openDraft(
    `PersonDataTab ${this.props.person.person_id}`,
    textsOf(this.props.person),
  );
  state = { editEnabled: this.props.editEnabled || this.failed.isBegun, saving: false };
  fields = new FormFields({ ...this.failed.values }, () => this.forceUpdate());

  componentWillUnmount() {
    super.componentWillUnmount();
    // It wasn't she who left: her session has ended.
    if (!Common.key) this.failed.keep(this.fields.read());
  }

  save = async () => {
    const { person } = this.props;
    const texts = this.fields.read();
    const contact = Object.fromEntries(
      editable.map((name) => [name, texts[name].trim()]),
    ) as unknown as Contact;
    const errors = contactErrors(contact, person.phone, (error) => this.t.text(`errors.${error}`, "cards"));
    if (this.fields.refuse(errors)) return;
    this.setState({ saving: true });
    const { problem } = await ask(
      this.t,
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
    this.setState({ saving: false });
    if (!problem) return this.leaveSaved(contact);
    this.failed.keep(texts);
    const isShownThere = this.fields.refuse(problem.errors) && this.props.navigation?.isFocused();
    if (!isShownThere) Common.setAlert({ alert: problem.alert });
  };

  private leaveSaved(contact: Contact) {
    this.failed.end();
    const { onSaved, leave } = this.props;
    onSaved(contact);
    Common.setAlert({ alert: this.t.text("PROFILE_CHANGE_SUCCESS", "alerts"), onSettled: leave });
  }

  private renderField(name: Field, label: string, more: object = {}) {
    const isEditable = this.state.editEnabled && (editable as readonly string[]).includes(name);
    const picture = icons[name];
    const isOwn = this.profile && this.profile.person_id === this.props.person.person_id;
    return (
      <TextField
        {...this.fields.field(name)}
        placeholder={label}
        readonly={!isEditable}
        shrinks={!isEditable}
        textContentType={isOwn ? ownContents[name] : "none"}
        icon={picture && <FieldIcon picture={picture} isOff={!isEditable} />}
        {...more}
      />
    );
  }

  render() {
    const { text } = this.t.in("cards");
    const { editEnabled, saving } = this.state;
    return (
      <Page hint={text("personal_hint")} isSaving={saving}>
        <GroupTitle>{text("personal_info")}</GroupTitle>
        {this.renderField("firstname", text("name1"))}
        {this.renderField("lastname", text("lastname1"))}
        {this.renderField("pesel", text("pesel"), { keyboardType: "number-pad" })}
        <GroupTitle>{text("personal_contact")}</GroupTitle>
        {this.renderField("phone", text("phone"), {
          keyboardType: "phone-pad",
        })}
        {this.renderField("email", text("email_hint"), { keyboardType: "email-address" })}
        <GroupTitle>{text("personal_address")}</GroupTitle>
        {this.renderField("address_street", `${text("street1")} *`)}
        <View style={styles.row}>
          <View style={styles.half}>{this.renderField("address_nr", `${text("house1")} *`)}</View>
          <View style={styles.half}>{this.renderField("address_apartment_nr", text("locale1"))}</View>
        </View>
        {this.renderField("address_postcode", `${text("zip1")} *`, {
          keyboardType: "number-pad",
          maxLength: 6,
          formatText: filterZip,
        })}
        {this.renderField("address_city", `${text("city1")} *`)}
        {editEnabled ? (
          <AppButton key="save" text={this.t.text("save", "common")} loading={saving} onPress={this.save} />
        ) : (
          <AppButton
            key="edit"
            mode="framed"
            text={this.t.text("edit", "common")}
            onPress={() => this.setState({ editEnabled: true })}
          />
        )}
      </Page>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
});
