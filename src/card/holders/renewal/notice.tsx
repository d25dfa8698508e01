import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";

export function Notice({ text }: { text: string }) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.box, { backgroundColor: shapes.semitransparentBorder }]}>
      <Text kind="strong">{t.text("submit.important")}</Text>
      <Text kind="body">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 6, marginVertical: 16, padding: 16, borderRadius: 14 } });
