import { pictures } from "@assets/pictures";
import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "../icon";
import { TextField } from "../text-field";
import { State } from "./state";

/** 81034 becomes 81-034 while it is typed. */
const postcode = (text: string) => text.replace(/\D/g, "").replace(/^(\d{2})(\d)/, "$1-$2");

export function Fields() {
  const { t } = useLang("auth");
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <State name="text fields">
      <TextField placeholder={t.text("log.email")} keyboardType="email-address" />
      <TextField placeholder={t.text("log.email")} value="anna@morvik.example" keyboardType="email-address" />
      <TextField placeholder={t.text("log.password")} value="Latarnia7" secureTextEntry />
      <TextField
        placeholder={t.text("log.password")}
        value="abc"
        secureTextEntry
        error={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")}
      />
      <TextField placeholder="00-000" keyboardType="number-pad" maxLength={6} formatText={postcode} />
      <TextField
        placeholder={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")}
        icon={
          <CachedSvgImage
            pngSource={pictures["common/mail"]}
            style={styles.icon}
            tintColor={buttonColors.icons}
          />
        }
      />
      <TextField placeholder="readonly" value="Morvik" readonly />
      <TextField placeholder="multiline" multiline multilineHeight={120} />
    </State>
  );
}

const styles = StyleSheet.create({ icon: { width: 25, height: 25 } });
