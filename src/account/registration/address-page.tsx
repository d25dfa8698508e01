import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { filterZip } from "@/services/text";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { settleNumber } from "@/ui/form/street-number";
import { TextField } from "@/ui/text-field";
import { addressErrors } from "./checks";
import { addressOf } from "./drafts";
import { useAdult, useFlow, useTexts } from "./flow";
import { consentStyle, PersonTitle, Section } from "./page";
import { useCheck } from "./use-check";

export function AddressPage() {
  const { next } = useFlow();
  const { person, fields, isFirst, earlier, change } = useAdult();
  const { text, error } = useTexts();
  const { isFree, isChecking } = useCheck(fields);
  const { is_same_address } = person;
  const takeFirstAddress = () => fields.write(addressOf(earlier[0] ?? person));
  // The first adult's address may have been corrected since the box was ticked.
  useState(() => is_same_address && Object.assign(person, addressOf(earlier[0] ?? person)));

  const submitAddressInfo = async () => {
    const typed = fields.read();
    if (fields.showErrors(addressErrors(typed, earlier, error))) return;
    if (await isFree({ phone: typed.phone }, "REGISTRATION_PHONE")) next();
  };

  const toggleSameAddress = () => {
    if (!is_same_address) takeFirstAddress();
    change({ is_same_address: !is_same_address });
  };

  const common = { readonly: is_same_address };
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
        {...fields.field("street")}
        textContentType={isFirst ? "fullStreetAddress" : "none"}
        {...common}
        onBlur={() => settleNumber(fields, { street: "street", house: "house", apartment: "locale" })}
        placeholder={`${text("street")} *`}
        icon="common/street"
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <TextField
            {...fields.field("house")}
            {...common}
            placeholder={`${text("house")} *`}
            icon="common/house"
          />
        </View>
        <View style={styles.half}>
          <TextField
            {...fields.field("locale")}
            {...common}
            placeholder={text("locale")}
            icon="common/house"
          />
        </View>
      </View>
      <TextField
        {...fields.field("zip")}
        textContentType={isFirst ? "postalCode" : "none"}
        {...common}
        placeholder={`${text("zip")} *`}
        keyboardType="phone-pad"
        maxLength={6}
        formatText={filterZip}
        icon="common/postcode"
      />
      <TextField
        {...fields.field("city")}
        textContentType={isFirst ? "addressCity" : "none"}
        {...common}
        placeholder={`${text("city")} *`}
        icon="common/city"
      />
      <TextField
        {...fields.field("phone")}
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
