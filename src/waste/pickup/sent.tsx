import { pictures } from "@assets/pictures";
import { Image, StyleSheet } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { Done } from "../done";
import { numberText } from "./sending";

/** Shown after the pickup was ordered. */
export function Sent({ number }: { number: string }) {
  const { t } = useLang("wastes");
  const width = Common.scaleWidth - 80;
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
      <Image
        source={pictures["scene/thanks"]}
        style={[styles.picture, { width, height: 0.73 * width }]}
        aria-hidden
      />
    </Done>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" }, picture: { alignSelf: "center" } });
