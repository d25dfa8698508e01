import { StyleSheet } from "react-native";
import { Text } from "@/ui/text";

export function SectionTitle({ text }: { text: string }) {
  return (
    <Text kind="heading" style={styles.title}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 22, marginBottom: 10 },
});
