import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { settleNumber } from "@/ui/form/street-number";
import { isInterrupted } from "@/ui/screen/in-front";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { ASH, type PickupForm } from "./pickup";
import { hasErrors, StepFrame } from "./step-frame";

const SHORTEST_STREET = 2;

/** The address from which the waste is collected. */
export function AddressStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");

  /** Whether the street still has to be chosen from the service's list. */
  const isStreetOpen = () => {
    const { street } = form.values;
    if (street === "" || street === form.values.chosenStreet) return false;
    settleNumber(form, { street: "street", house: "house", apartment: "apartment" });
    return true;
  };
  const goOn = () => {
    if (isStreetOpen()) return form.go("street");
    if (hasErrors(form, "street", "house", "apartment")) return;
    const { street, house } = form.values;
    const isWrong = form.showErrors({
      street: street.length < SHORTEST_STREET && t.text("submit.errors.no_street"),
      house: !house && t.text("submit.errors.no_house"),
    });
    // An order for ash has no day.
    if (!isWrong) form.go(form.values.kind === ASH ? "photos" : "day");
  };
  return (
    <StepFrame form={form} onNext={goOn}>
      <Text kind="heading">{t.text("submit.address_home")}</Text>
      <TextField
        {...form.field("street")}
        textContentType="fullStreetAddress"
        placeholder={t.text("submit.street")}
        icon="common/street"
        onBlur={() => !isInterrupted() && isStreetOpen() && form.go("street")}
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

const styles = StyleSheet.create({
  numbers: { flexDirection: "row", gap: 10 },
  number: { flex: 1 },
});
