import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Icon } from "@/ui/icon";
import { Text, type TextKind } from "@/ui/text";

/** The state of a report. A tick marks a fault that is repaired. */
export function Status({ status, kind = "small" }: { status?: string; kind?: TextKind }) {
  const { t } = useLang("fillings");
  return (
    <View style={styles.status}>
      {status === "naprawione" && <Icon picture="common/done" style={styles.tick} />}
      <Text kind={kind} style={styles.text}>
        {capitalize(t.word("statuses", status))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: "row", alignItems: "center", gap: 5 },
  tick: { width: 14, height: 14 },
  text: { flexShrink: 1 },
});
