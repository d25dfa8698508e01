import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { EDGE } from "@/ui/styles";

/** The heading of a part of a long list: a letter, an hour, a type of vehicle. */
export function Band({ children }: { children: ReactNode }) {
  const { busStopsHorizontalGradientColors } = useCurrentTheme().themeStyles;
  return (
    <LinearGradient
      colors={busStopsHorizontalGradientColors}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={styles.band}
    >
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 34,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 4,
    paddingHorizontal: EDGE,
  },
});
