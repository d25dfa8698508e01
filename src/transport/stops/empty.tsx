import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";

export function Empty() {
  const { t } = useLang("transport");
  return (
    <Text kind="body" style={styles.empty}>
      {t.text("empty")}
    </Text>
  );
}

const styles = StyleSheet.create({ empty: { padding: 40, textAlign: "center" } });
