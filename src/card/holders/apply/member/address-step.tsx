import { StyleSheet, View } from "react-native";
import { addressErrors, useCheck } from "@/account";
import { useLang } from "@/services/context";
import { filterZip } from "@/services/text";
import { errorText } from "./checks";
import { homeOf, type StepProps } from "./member";
import { Box, FormPage, MemberField } from "./parts";

/** The new member's address and phone number. */
export function AddressStep({ person, form }: StepProps) {
  const { t } = useLang("cards");
  const { isFree, isChecking } = useCheck(form);
  const { is_same_address } = form.values;

  const check = async () => {
    const typed = form.values;
    if (form.showErrors(addressErrors(typed, [], errorText(t)))) return;
    if (await isFree({ phone: typed.phone }, "CARDS_SUBMIT_PERSON_PHONE")) form.go("interests");
  };
  const toggleSameAddress = () =>
    form.set({ ...(!is_same_address && homeOf(person)), is_same_address: !is_same_address });

  const of = (name: "street" | "house" | "locale" | "zip" | "city") => ({
    ...form.field(name),
    readonly: is_same_address,
  });
  return (
    <FormPage
      title={t.text("adult")}
      subtitle={t.text("personal_address")}
      isBusy={isChecking}
      onNext={check}
    >
      <Box text={t.text("is_address_same")} isTicked={is_same_address} onPress={toggleSameAddress} />
      <MemberField {...of("street")} placeholder={`${t.text("street1")} *`} icon="common/street" />
      <View style={styles.pair}>
        <View style={styles.half}>
          <MemberField {...of("house")} placeholder={`${t.text("house1")} *`} icon="common/house" />
        </View>
        <View style={styles.half}>
          <MemberField {...of("locale")} placeholder={t.text("locale2")} icon="common/house" />
        </View>
      </View>
      <MemberField
        {...of("zip")}
        placeholder={`${t.text("zip1")} *`}
        keyboardType="number-pad"
        maxLength={6}
        formatText={filterZip}
        icon="common/postcode"
      />
      <MemberField {...of("city")} placeholder={`${t.text("city1")} *`} icon="common/city" />
      <MemberField
        {...form.field("phone")}
        placeholder={`${t.text("phone")} *`}
        keyboardType="phone-pad"
        icon="common/phone"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
});
