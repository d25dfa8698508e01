import { StyleSheet } from "react-native";
import { Text } from "@/ui/text";

/** Stands where a list has nothing in it. */
export const EmptyList = ({ text }: { text: string }) => (
  <Text kind="body" style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { marginVertical: 30, textAlign: "center" } });
