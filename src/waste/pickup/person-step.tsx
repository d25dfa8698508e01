import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { validateEmail } from "@/services/text";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { isPhoneNumber, withoutPrefix } from "../phone-number";
import type { PickupForm } from "./pickup";
import { hasErrors, StepFrame } from "./step-frame";

const SHORTEST_NAME = 2;

/** The person who orders the pickup. */
export function PersonStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");

  const goOn = () => {
    if (hasErrors(form, "firstname", "lastname", "phone", "email")) return;
    const { firstname, lastname, phone, email } = form.values;
    const isReachable = isPhoneNumber(phone) || validateEmail(email);
    const isWrong = form.showErrors({
      firstname: firstname.length < SHORTEST_NAME && t.text("submit.errors.no_name"),
      lastname: lastname.length < SHORTEST_NAME && t.text("submit.errors.no_last_name"),
      phone: phone
        ? !isPhoneNumber(phone) && t.text("submit.errors.wrong_phone")
        : !email && t.text("submit.errors.no_email_and_phone"),
      email: !isReachable && t.text("submit.errors.no_email_and_phone"),
    });
    if (!isWrong) form.go("address");
  };

  /** One of the two is enough, so going back to one of them removes the errors of both. */
  const contact = (name: "phone" | "email") => {
    const field = form.field(name);
    return {
      ...field,
      onFocus: () => {
        field.onFocus();
        form.clearErrors("phone", "email");
      },
    };
  };
  return (
    <StepFrame form={form} onNext={goOn}>
      <Text kind="heading">{t.text("submit.personal")}</Text>
      <TextField
        {...form.field("firstname")}
        textContentType="givenName"
        placeholder={t.text("submit.name")}
        icon="common/person"
      />
      <TextField
        {...form.field("lastname")}
        textContentType="familyName"
        placeholder={t.text("submit.last_name")}
        icon="common/person"
      />
      <TextField
        {...contact("phone")}
        placeholder={t.text("submit.phone")}
        keyboardType="phone-pad"
        formatText={withoutPrefix}
        icon="common/phone"
      />
      <TextField
        {...contact("email")}
        placeholder={t.text("submit.email")}
        keyboardType="email-address"
        icon="common/mail"
      />
      <View style={styles.hint}>
        <Icon picture="common/info" style={styles.sign} />
        <Text kind="small" style={styles.text}>
          {t.text("submit.email_hint")}
        </Text>
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: "row", alignItems: "center", gap: 10 },
  sign: { width: 24, height: 24 },
  text: { flex: 1 },
});
