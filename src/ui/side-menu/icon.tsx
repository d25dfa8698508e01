import { Animated, Easing, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { useGlide } from "../motion";

const GAP = 8;
const DURATION = 400;
const easing = Easing.bezier(0.5, 0, 0.2, 1);

/** Three lines that become a cross while the menu is open. */
export function MenuIcon({ open }: { open: boolean }) {
  const { noticeable } = useCurrentTheme().themeStyles.buttonColors;
  const progress = useGlide(open ? 1 : 0, DURATION, easing);
  const between = <Value extends number | string>(closed: Value, opened: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [closed, opened] as number[] | string[] });
  const upper = [{ translateY: between(-GAP, 0) }, { rotate: between("0deg", "45deg") }];
  const middle = [{ scaleX: between(1, 0) }];
  const lower = [{ translateY: between(GAP, 0) }, { rotate: between("0deg", "-45deg") }];
  return (
    <View style={styles.icon} aria-hidden>
      {[upper, middle, lower].map((transform, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three lines never change places
        <Animated.View key={index} style={[styles.line, { backgroundColor: noticeable, transform }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 50, alignItems: "center", justifyContent: "center" },
  line: { position: "absolute", width: 24, height: 2.5, borderRadius: 2 },
});
