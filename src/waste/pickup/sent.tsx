import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { Text } from "@/ui/text";
import { Done } from "../done";
import { numberText } from "./sending";

/** Shown after the pickup was ordered. */
export function Sent({ number }: { number: string }) {
  const { t } = useLang("wastes");
  return (
    <Done back={t.text("submit.back_to_main")}>
      <Text kind="heading" style={styles.centred}>
        {t.text("submit.success")}
      </Text>
      <Text kind="body" style={styles.centred}>
        {t.text("submit.success_note")}
      </Text>
      <Text kind="strong" style={styles.centred} selectable>
        {numberText(t, number)}
      </Text>
      <ThanksPicture />
    </Done>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
