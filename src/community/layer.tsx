import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "@/ui/double-tap";
import { outOfReach } from "@/ui/out-of-reach";
import { Beginning } from "@/ui/screen/beginning";
import { PageShown } from "@/ui/section/shown";

/** A step on the way through a screen. What one comes back to is as it was left: it lies underneath. */
export function Layer({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const { bgGradientColorsFilling } = useCurrentTheme().themeStyles;
  useEffect(() => {
    if (isCovered) return;
    catchDoubleTap();
    return catchDoubleTap;
  }, [isCovered]);
  return (
    <LinearGradient colors={bgGradientColorsFilling} style={StyleSheet.absoluteFill}>
      <View style={styles.layer} {...outOfReach(isCovered)}>
        <Beginning of={isCovered} />
        <PageShown value={!isCovered}>{children}</PageShown>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
