import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useReducedMotion } from "react-native-reanimated";
import { useCurrentTheme } from "@/services/context";
import { sharedStyles } from "./styles";

interface Props {
  /** Size, margins and corners of the block. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Without it, the theme's colour for such blocks. */
  boneColor?: string;
  /** As #rrggbb. */
  highlightColor?: string;
}

/** A block that stands where something is still loading. */
export function SkeletonBone({ containerStyle, boneColor, highlightColor = "#FFFFFF" }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  const colour = boneColor ?? shapes.skeletonBoneBgColor;
  return (
    <View
      style={[sharedStyles.skeletonRadius, containerStyle, styles.clipped, { backgroundColor: colour }]}
      aria-hidden
    >
      <ShimmerHighlight highlight={highlightColor} />
    </View>
  );
}

/** A soft band of light that crosses its parent once a second. Nothing moves for those who asked their phone for that. */
function ShimmerHighlight({ highlight }: { highlight: string }) {
  const opacity = useCurrentTheme().theme === "day" ? 0.35 : 0.15;
  const isStill = useReducedMotion();
  if (isStill) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
      <LinearGradient
        colors={[`${highlight}00`, highlight, `${highlight}00`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.light, { opacity }]}
      />
    </Animated.View>
  );
}

const sweep = {
  animationName: {
    from: { transform: [{ translateX: "-100%" }] },
    to: { transform: [{ translateX: "100%" }] },
  },
  animationDuration: "1s",
  animationTimingFunction: "ease-in-out",
  animationIterationCount: "infinite",
} as const;

const styles = StyleSheet.create({
  clipped: { overflow: "hidden" },
  light: { flex: 1 },
});
