import { StyleSheet, type TextStyle, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

/** What has become of a report; a tick says that it is repaired. */
export function Status({ status, style }: { status?: string; style?: TextStyle }) {
  const { t } = useLang("fillings");
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.status}>
      {status === "naprawione" && <Icon picture="common/done" style={styles.tick} />}
      <Text style={[styles.text, { color: fontColors.light }, style]}>
        {capitalize(t.word("statuses", status))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: "row", alignItems: "center", gap: 5 },
  tick: { width: 14, height: 14 },
  text: { flexShrink: 1, fontFamily: "overpassregular", fontSize: 14, lineHeight: 19 },
});
