import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { StepPage } from "@/ui/form/step-page";
import { splitAddress } from "@/ui/form/street-number";
import { Text } from "@/ui/text";
import { Streets } from "../streets";
import type { PickupForm } from "./pickup";
import { BackButton } from "./step-frame";

/** The streets that match what was typed. If none is right, the user goes back, and the typed text is still there. */
export function StreetStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const choose = (street: string) => {
    form.set({ street, chosenStreet: street });
    form.back();
  };
  return (
    <StepPage buttons={<BackButton form={form} />}>
      <View style={styles.streets}>
        <Text kind="heading">{t.text("submit.select_street")}</Text>
        <Streets service="pickups" typed={splitAddress(form.values.street).street} onChoose={choose} />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ streets: { gap: 16 } });
