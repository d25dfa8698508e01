import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isInterrupted } from "@/ui/screen/focus";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";
import { FieldIcon, TextField } from "@/ui/text-field";
import { settleStreet } from "../street";
import { Streets } from "../streets";
import type { PickupForm } from "./pickup";
import { BackButton, isObjectedTo, StepFrame } from "./step-frame";

const SHORTEST_STREET = 2;

/** Where it is to be fetched. */
export function AddressStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  if (form.values.lookedUp) return <StreetPage form={form} />;

  const check = () => {
    settleStreet(form);
    if (form.values.lookedUp || isObjectedTo(form, "street", "house", "apartment")) return false;
    const { street, house } = form.read();
    return !form.fields.refuse({
      street: street.length < SHORTEST_STREET && t.text("submit.errors.no_street"),
      house: !house && t.text("submit.errors.no_house"),
    });
  };
  return (
    <StepFrame form={form} onNext={check}>
      <Text kind="heading">{t.text("submit.address_home")}</Text>
      <TextField
        {...form.field("street")}
        textContentType="fullStreetAddress"
        placeholder={t.text("submit.street")}
        icon={<FieldIcon picture="common/street" />}
        onBlur={() => isInterrupted() || settleStreet(form)}
      />
      <View style={styles.numbers}>
        <View style={styles.number}>
          <TextField {...form.field("house")} placeholder={t.text("submit.house")} />
        </View>
        <View style={styles.number}>
          <TextField {...form.field("apartment")} placeholder={t.text("submit.apt")} />
        </View>
      </View>
      <TextField {...form.field("manager")} placeholder={t.text("submit.owner")} />
    </StepFrame>
  );
}

/** The streets that may be meant, in place of the form until one is chosen. */
function StreetPage({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const { lookedUp } = form.values;
  const choose = (street: string) => {
    form.fields.write({ street });
    form.set({ chosenStreet: street, lookedUp: "" });
  };
  // What was typed stays: most of it may be right.
  const goBack = () => form.set({ lookedUp: "" });
  return (
    <StepPage buttons={<BackButton onPress={goBack} />}>
      <View style={styles.streets}>
        <Text kind="heading">{t.text("submit.select_street")}</Text>
        <Streets key={lookedUp} service="pickups" typed={lookedUp} onChoose={choose} />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  numbers: { flexDirection: "row", gap: 10 },
  number: { flex: 1 },
  streets: { gap: 16 },
});
