import { useReducer, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { PlaceholderTextInput } from "../form/placeholder-text-input";
import { TextField } from "../text-field";
import { State } from "./state";

/** 81034 becomes 81-034 while it is typed. */
const postcode = (text: string) => text.replace(/\D/g, "").replace(/^(\d{2})(\d)/, "$1-$2");

/** An address that arrives with the profile, after the form has been drawn. */
function Arriving() {
  const [value, setValue] = useState("");
  const [draws, redraw] = useReducer((count: number) => count + 1, 0);
  return (
    <State name={`a value that arrives late; drawn anew ${draws} times`}>
      <TextField placeholder="late" value={value} />
      <View style={styles.row}>
        <AppButton
          mode="framed.wide_little"
          style={styles.half}
          text="arrive"
          onPressInstant
          onPress={() => setValue("anna@morvik.example")}
        />
        <AppButton
          mode="framed.wide_little"
          style={styles.half}
          text={"draw anew"}
          onPressInstant
          onPress={redraw}
        />
      </View>
    </State>
  );
}

export function Fields() {
  const { t } = useLang("auth");
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <>
      <State name="text fields">
        <TextField placeholder={t.text("log.email")} keyboardType="email-address" />
        <TextField
          placeholder={t.text("log.email")}
          value="anna@morvik.example"
          keyboardType="email-address"
        />
        <TextField placeholder={t.text("log.password")} value="Latarnia7" secureTextEntry />
        <TextField
          placeholder={t.text("log.password")}
          value="abc"
          secureTextEntry
          error={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")}
        />
        <TextField placeholder="00-000" keyboardType="number-pad" maxLength={6} formatText={postcode} />
        <TextField placeholder={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")} icon="common/mail" />
        <TextField placeholder="readonly" value="Morvik" readonly />
        <TextField
          placeholder="shrinks"
          value="katarzyna.wisniewska-nowak@poczta.morvik.example"
          readonly
          shrinks
        />
        <TextField placeholder="multiline" multiline multilineHeight={120} />
        <PlaceholderTextInput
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
  row: { flexDirection: "row", gap: 10 },
  half: { flex: 1 },
});
