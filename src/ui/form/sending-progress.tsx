import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "../text";

/** How many of several things have been sent. */
export function SendingProgress({ done, of }: { done: number; of: number }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${done} / ${of}`}
      aria-valuenow={done}
      aria-valuemax={of}
    >
      <Text colour="light" style={styles.count}>{`${done} / ${of}`}</Text>
      <View style={[styles.bar, { backgroundColor: shapes.semitransparentBorder }]}>
        <View
          style={[styles.done, { width: `${(100 * done) / of}%`, backgroundColor: shapes.activityColor }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: 8, fontSize: 16, textAlign: "center" },
  bar: { height: 4, marginTop: 8, borderRadius: 2, overflow: "hidden" },
  done: { height: "100%" },
});
