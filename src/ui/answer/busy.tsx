import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";

export function Busy() {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  return <ActivityIndicator size="large" color={activityColor} style={{ marginTop: 40 }} />;
}

/** Covers its parent with a spinner, and takes all touches meanwhile. */
export const BusyLayer = () => (
  <View style={styles.busy} role="progressbar" aria-busy>
    <ActivityIndicator size={40} color="#ffffff" />
  </View>
);

const styles = StyleSheet.create({
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(128, 128, 128, 0.5)",
    zIndex: 3000,
  },
});
