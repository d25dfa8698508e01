import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { fixedText } from "@/services/fixed-text";
import { openLink } from "@/services/links";
import { from, number, text } from "@/services/replies";
import type { RouteName } from "@/services/routes";
import { addNbspToStr, validateEmail, validatePhoneNumber } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { Dropdown } from "@/ui/dropdown";
import { useForm } from "@/ui/form";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { FormScroll } from "@/ui/form/form-scroll";
import { CachedRemoteImage } from "@/ui/picture/remote-image";
import { Private } from "@/ui/private";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { type Animal, picturesOf } from "./animal";

/** The shelter expects this word in every language. */
const PERSON = "Osoba prywatna";
const FIRM = "Firma";

const SHORTEST = 3;

export function AdoptionForm({ animal }: { animal: Animal }) {
  const { t } = useLang("animals");
  const { leave, setAlert } = useScreen();
  const form = useForm(`AnimalForm ${animal.id}`, {
    personType: PERSON,
    name: "",
    email: "",
    phone: "",
    other: "",
    isNameShown: false,
    hasAccepted: false,
  });
  const { personType, isNameShown, hasAccepted } = form.values;

  const send = async () => {
    const typed = form.values;
    const { name, email, phone, other } = typed;
    const missing =
      (name.length < SHORTEST && "NAME") ||
      (!validateEmail(email) && "EMAIL") ||
      (phone && !validatePhoneNumber(phone) && "PHONE") ||
      (other && other.length < SHORTEST && "PUBLIC") ||
      (!hasAccepted && "AGREEMENTS");
    if (missing) return setAlert({ alert: t.text(`ANIMALS_SUBMIT_ERROR_${missing}`, "alerts") });
    const adoption = {
      petId: animal.id,
      personType,
      guardianName: name,
      email,
      phone,
      infoOnWebsite: other,
      allowPublishName: isNameShown ? 1 : 0,
    };
    const { problem } = await ask(
      t,
      api.animals.submitAdoption(adoption),
      ["ANIMALS_SUBMIT_NETWORK_FAILED_ERROR", "ANIMALS_SUBMIT_NETWORK_UNKNOWN_ERROR"],
      from({ status: number }, ({ status }) => isDone(status)),
    );
    if (problem) {
      Common.setAlert({ alert: problem.alert });
      return problem;
    }
    form.end();
    Common.setAlert({ alert: t.text("ANIMALS_SUBMIT_SUCCESS", "alerts"), onSettled: leave });
  };

  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]} isResting={form.isSending}>
      <Portrait animal={animal} />
      <Separator />
      <Field label="section">
        <Private>
          <Dropdown
            label={t.text("section")}
            entries={[PERSON, FIRM]}
            textOf={(type) => t.text(type === FIRM ? "firm" : "private")}
            chosen={personType}
            onChoose={(type) => form.set({ personType: type })}
          />
        </Private>
      </Field>
      <TextField {...form.field("name")} textContentType="name" placeholder={`${t.text("name")} *`} />
      <TextField {...form.field("email")} placeholder={`${t.text("email")} *`} keyboardType="email-address" />
      <Field label="phone">
        <TextField
          {...form.field("phone")}
          placeholder={`${t.text("for_example")} (48) 600-100-200`}
          keyboardType="phone-pad"
        />
      </Field>
      <TextField {...form.field("other")} placeholder={t.text("info_to_display")} />
      <View style={styles.agreements}>
        <CheckboxRow
          text={addNbspToStr(t.text("agreement"))}
          getValue={() => isNameShown}
          onPress={() => form.set({ isNameShown: !isNameShown })}
        />
        <Rules hasAccepted={hasAccepted} onPress={() => form.set({ hasAccepted: !hasAccepted })} />
      </View>
      <AppButton text={t.text("send_request")} loading={form.isSending} onPress={() => form.send(send)} />
    </FormScroll>
  );
}

function Portrait({ animal }: { animal: Animal }) {
  const sourceOf = usePictureSource();
  const [image] = picturesOf(animal);
  return (
    <View style={styles.portrait}>
      {image && <CachedRemoteImage source={sourceOf(image)} style={styles.picture} />}
      <Text kind="title">{animal.name}</Text>
      {animal.meta?.reference_number && (
        <Text kind="body" colour="blueLight">
          {animal.meta.reference_number}
        </Text>
      )}
    </View>
  );
}

function Field({ label, children }: { label: TextKey<"animals">; children: ReactNode }) {
  const { t } = useLang("animals");
  return (
    <View style={styles.field}>
      <Text kind="small">{t.text(label)}</Text>
      {children}
    </View>
  );
}

/** Only the box itself can be ticked, since the text has links. */
function Rules({ hasAccepted, onPress }: { hasAccepted: boolean; onPress: () => void }) {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  const rules = "Regulamin Wirtualnej Adopcji";
  const link = (text: string, route: RouteName & `AnimalsFAQ${string}`) => (
    <Text colour="blueLight" role="link" onPress={() => navigation?.navigate(route)} style={styles.link}>
      {text}
    </Text>
  );
  const document = fixedText("animals_agreements_link", "pl", text);
  return (
    <CheckboxRow
      text={`${t.text("accept")} ${rules} ${t.text("and")} ${t.text("privacy_agreement")}`}
      touchableText={
        <Text colour="light" style={styles.rules}>
          {`${t.text("accept")} `}
          {link(rules, "AnimalsFAQStandalone")}
          {` ${t.text("and")} `}
          {link(t.text("privacy_agreement"), "AnimalsFAQPrivacyStandalone")}
        </Text>
      }
      getValue={() => hasAccepted}
      onPress={onPress}
      infoAction={document ? () => openLink(document) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 20 },
  portrait: { alignItems: "center", gap: 6 },
  picture: { width: "100%", height: 240, borderRadius: 14 },
  field: { gap: 4 },
  agreements: { marginTop: 15, gap: 12 },
  rules: { flex: 1, lineHeight: 22 },
  link: { textDecorationLine: "underline" },
});
