import { type PictureName, pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { Section } from "./page";

interface Props {
  text: string;
  portraits: readonly PictureName[];
  count: number;
  onMinus: () => void;
  onPlus: () => void;
}

/** A number of people, with buttons to change it. At its limits they do nothing. */
export function Counter({ text, portraits, count, onMinus, onPlus }: Props) {
  const { t } = useLang("common");
  return (
    <>
      <View style={[styles.row, styles.portraits]} aria-hidden>
        {portraits.map((name) => (
          <Image key={name} source={pictures[name]} style={styles.portrait} />
        ))}
      </View>
      <Section text={text} />
      <View style={styles.row}>
        <Step picture="common/minus" label={t.text("acc_delete")} onPress={onMinus} />
        <Text colour="light" style={styles.count} aria-live="polite">
          {count}
        </Text>
        <Step picture="common/plus" label={t.text("acc_add")} onPress={onPlus} />
      </View>
    </>
  );
}

function Step({ picture, label, onPress }: { picture: PictureName; label: string; onPress: () => void }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[styles.step, { borderColor: shapes.blueBorderColor }]}
    >
      <Icon picture={picture} style={styles.sign} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 16 },
  portraits: { marginTop: 20 },
  portrait: { width: 110, height: 110 },
  step: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 24,
  },
  sign: { width: 22, height: 22 },
  count: { minWidth: 50, fontSize: 32, lineHeight: 40, textAlign: "center" },
});
