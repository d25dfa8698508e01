import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";
import { useCurrentTheme } from "@/services/context";

const GAP = 8;
const timing = { duration: 400, easing: Easing.bezier(0.5, 0, 0.2, 1) };

/** Three lines that become a cross while the menu is open. */
export function MenuIcon({ open }: { open: boolean }) {
  const { noticeable } = useCurrentTheme().themeStyles.buttonColors;
  const progress = useDerivedValue(() => withTiming(open ? 1 : 0, timing));
  const upper = useAnimatedStyle(() => ({
    transform: [{ translateY: -GAP * (1 - progress.value) }, { rotate: `${45 * progress.value}deg` }],
  }));
  const middle = useAnimatedStyle(() => ({ transform: [{ scaleX: 1 - progress.value }] }));
  const lower = useAnimatedStyle(() => ({
    transform: [{ translateY: GAP * (1 - progress.value) }, { rotate: `${-45 * progress.value}deg` }],
  }));
  return (
    <View style={styles.icon} aria-hidden>
      {[upper, middle, lower].map((style, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three lines never change places
        <Animated.View key={index} style={[styles.line, { backgroundColor: noticeable }, style]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 50, height: 50, alignItems: "center", justifyContent: "center" },
  line: { position: "absolute", width: 24, height: 2.5, borderRadius: 2 },
});
