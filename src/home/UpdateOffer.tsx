import { Pressable, StyleSheet, View } from "react-native";
import type { Translator } from "@/i18n";
import { useCurrentTheme } from "@/services/context";
import { openLink } from "@/services/links";
import { Text } from "@/ui/text";

interface Props {
  url: string;
  onBack: () => void;
  t: Translator;
}

/** Offers the newer version that the store has. */
export function UpdateOffer({ url, onBack, t }: Props) {
  const { fontColors, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.page}>
      <Text style={[styles.text, { color: fontColors.light }]}>
        {t.text("UPDATE_AVAILABLE_QUESTION", "alerts")}
      </Text>
      <Pressable role="button" onPress={() => openLink(url)} hitSlop={10}>
        <Text style={[styles.text, { color: buttonColors.noticeable }]}>{t.text("yes", "common")}</Text>
      </Pressable>
      <Pressable role="button" onPress={onBack} hitSlop={10}>
        <Text style={[styles.text, { color: buttonColors.noticeable }]}>{t.text("cancel", "common")}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 30, padding: 30 },
  text: { fontFamily: "overpassregular", fontSize: 18, textAlign: "center" },
});
