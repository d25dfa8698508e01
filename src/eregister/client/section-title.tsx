import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "@/ui/text";

/** Over a part of a school page. */
export function SectionTitle({ text }: { text: string }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <Text role="heading" style={[styles.title, { color: fontColors.light }]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 22, marginBottom: 10, fontSize: 18, lineHeight: 24 },
});
