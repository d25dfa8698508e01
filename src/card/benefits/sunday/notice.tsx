import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";

export function Notice({ title, text }: { title?: string; text: string }) {
  const { t } = useLang("cards");
  const { themeStyles } = useCurrentTheme();
  return (
    <View style={[styles.box, { backgroundColor: themeStyles.shapes.redOpaque }]}>
      <Text kind="strong" colour="red">
        {title ?? t.text("sunday_subscr.important")}
      </Text>
      <Text kind="body">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 6, padding: 16, borderRadius: 12 } });
