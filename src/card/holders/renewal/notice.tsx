import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";

export function Notice({ text }: { text: string }) {
  const { t } = useLang("cards");
  return (
    <Card style={styles.box}>
      <Text kind="strong">{t.text("submit.important")}</Text>
      <Text kind="body">{text}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({ box: { gap: 6, marginVertical: 16, padding: 16 } });
