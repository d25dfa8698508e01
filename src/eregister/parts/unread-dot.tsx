import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";

/** On the corner of a row that nobody has opened yet. Screen readers say it with the row, as it is no stop of its own. */
export function UnreadDot() {
  const { t } = useLang("common");
  return <View role="img" aria-label={t.text("acc_unread")} style={styles.dot} />;
}

const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: -5,
    right: -3,
    width: 15,
    height: 15,
    borderRadius: 8,
    backgroundColor: "#D44242",
  },
});
