import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";

/** Marks an unread row. Screen readers read it as part of the row. */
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
