import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";
import type { badges } from "./animal";

interface Props {
  badge: (typeof badges)[number];
  style: StyleProp<ViewStyle>;
}

/** The colours are transparent, so a dark background keeps the white text readable by day. */
export function Badge({ badge: { text, colour }, style }: Props) {
  const { t } = useLang("animals");
  return (
    <View style={[style, styles.ground]}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colour }]} />
      <Text weight="semibold" style={styles.text}>
        {t.text(text).toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: "hidden", backgroundColor: "#000000" },
  text: {
    fontSize: 12,
    lineHeight: 16,
    textAlign: "center",
    color: "#ffffff",
    textShadowColor: "#000000",
    textShadowRadius: 3,
  },
});
