import { StyleSheet, View } from "react-native";
import { filterZip } from "@/services/text";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { settleNumber } from "@/ui/form/street-number";
import { TextField } from "@/ui/text-field";
import { addressErrors } from "./checks";
import { type Address, addressOf, livingWith } from "./drafts";
import { useAdult, useFlow, useTexts } from "./flow";
import { consentStyle, PersonTitle, Section } from "./page";
import { useCheck } from "./use-check";

export function AddressPage() {
  const { next } = useFlow();
  const { person, first, isFirst, earlier } = useAdult();
  const { text, error } = useTexts();
  const { isFree, isChecking } = useCheck(person);
  const { is_same_address } = person.values;

  const submitAddressInfo = async () => {
    const entered = livingWith(first.values, person.values);
    if (person.showErrors(addressErrors(entered, earlier, error))) return;
    if (await isFree({ phone: entered.phone }, "REGISTRATION_PHONE")) next();
  };

  /** When the box is unticked, the address stays there to be changed. */
  const toggleSameAddress = () =>
    person.set({ ...addressOf(first.values), is_same_address: !is_same_address });

  const field = (name: keyof Address) => ({
    ...person.field(name),
    ...(is_same_address && { value: first.field(name).value, readonly: true }),
  });
  return (
    <StepPage onNext={submitAddressInfo} isBusy={isChecking}>
      <PersonTitle step={3} />
      <Section text={text("address")} />
      {!isFirst && (
        <CheckboxRow
          text={text("address_same")}
          textStyle={consentStyle}
          getValue={() => is_same_address}
          onPress={toggleSameAddress}
        />
      )}
      <TextField
        {...field("street")}
        textContentType={isFirst ? "fullStreetAddress" : "none"}
        onBlur={() => settleNumber(person, { street: "street", house: "house", apartment: "locale" })}
        placeholder={`${text("street")} *`}
        icon="common/street"
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <TextField {...field("house")} placeholder={`${text("house")} *`} icon="common/house" />
        </View>
        <View style={styles.half}>
          <TextField {...field("locale")} placeholder={text("locale")} icon="common/house" />
        </View>
      </View>
      <TextField
        {...field("zip")}
        textContentType={isFirst ? "postalCode" : "none"}
        placeholder={`${text("zip")} *`}
        keyboardType="phone-pad"
        maxLength={6}
        formatText={filterZip}
        icon="common/postcode"
      />
      <TextField
        {...field("city")}
        textContentType={isFirst ? "addressCity" : "none"}
        placeholder={`${text("city")} *`}
        icon="common/city"
      />
      <TextField
        {...person.field("phone")}
        textContentType={isFirst ? "telephoneNumber" : "none"}
        placeholder={`${text("phone")} *`}
        keyboardType="phone-pad"
        icon="common/phone"
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
});
