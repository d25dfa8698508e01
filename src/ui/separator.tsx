import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";

/** A thin line between rows; it fades towards its ends. */
export function Separator() {
  const { separatorColor } = useCurrentTheme().themeStyles.shapes;
  const clear = `${separatorColor}00`;
  return (
    <LinearGradient
      colors={[clear, separatorColor, separatorColor, clear]}
      locations={[0, 0.15, 0.85, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.line}
    />
  );
}

const styles = StyleSheet.create({ line: { height: 1, opacity: 0.25 } });
