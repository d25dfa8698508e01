import { type ComponentProps, useState } from "react";
import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { useForm } from "../form";
import { PlaceholderTextInput } from "../form/placeholder-text-input";
import { named, TextField } from "../text-field";
import { State } from "./state";

/** 81034 becomes 81-034 while it is typed. */
const postcode = (text: string) => text.replace(/\D/g, "").replace(/^(\d{2})(\d)/, "$1-$2");

/** A field that can be typed into. */
function Field({ value = "", ...props }: ComponentProps<typeof TextField>) {
  const [text, setText] = useState(value);
  return <TextField {...props} value={text} onChange={setText} />;
}

/** An address that arrives with the profile, after the form has been drawn. */
function Arriving() {
  const [email, setEmail] = useState("");
  const form = useForm("Query Gallery", { email });
  return (
    <State name="a value that arrives late">
      <TextField {...form.field("email")} placeholder="late" />
      <AppButton
        mode="framed.wide_little"
        text="arrive"
        onPressInstant
        onPress={() => setEmail(`${email}anna@morvik.example`)}
      />
    </State>
  );
}

export function Fields() {
  const { t } = useLang("auth");
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <>
      <State name="text fields">
        <Field placeholder={t.text("log.email")} keyboardType="email-address" />
        <Field placeholder={t.text("log.email")} value="anna@morvik.example" keyboardType="email-address" />
        <Field placeholder={t.text("log.password")} value="Latarnia7" secureTextEntry />
        <Field
          placeholder={t.text("log.password")}
          value="abc"
          secureTextEntry
          error={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")}
        />
        <Field placeholder="00-000" keyboardType="number-pad" maxLength={6} formatText={postcode} />
        <Field placeholder={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")} icon="common/mail" />
        <Field placeholder="readonly" value="Morvik" readonly />
        <Field
          placeholder="shrinks"
          value="katarzyna.wisniewska-nowak@poczta.morvik.example"
          readonly
          shrinks
        />
        <Field placeholder="multiline" multiline multilineHeight={120} />
        <PlaceholderTextInput
          {...named("an input")}
          placeholder="an input with a look of its own while it is empty"
          placeholderTextColor={fontColors.light}
          style={[styles.input, { color: fontColors.light }]}
          placeholderStyle={styles.placeholder}
        />
      </State>
      <Arriving />
    </>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: 44, fontFamily: "overpassregular", fontSize: 16 },
  placeholder: { fontFamily: "overpassitalic", fontSize: 14 },
});
