import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { glide, useStillness } from "../motion";
import { sharedStyles } from "../styles";
import { useSaysBusy } from "./says-busy";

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
  const isLong = useWaited();
  useSaysBusy();
  return (
    <View
      style={[sharedStyles.skeletonRadius, containerStyle, styles.clipped, { backgroundColor: colour }]}
      aria-hidden
    >
      {isLong && <ShimmerHighlight highlight={highlightColor} />}
    </View>
  );
}

/** As many blocks as entries are expected. */
export const SkeletonBones = ({ count, style }: { count: number; style: Props["containerStyle"] }) =>
  Array.from({ length: count }, (_, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the blocks are all alike
    <SkeletonBone key={place} containerStyle={style} />
  ));

/** The light begins only after this: most loading is over by then, and animations would slow down the start. */
const SHORT = 500;

export function useWaited(milliseconds = SHORT) {
  const [waited, setWaited] = useState(false);
  useEffect(() => {
    const wait = setTimeout(() => setWaited(true), milliseconds);
    return () => clearTimeout(wait);
  }, [milliseconds]);
  return waited;
}

/** A soft band of light that crosses its parent once a second, unless the phone is set to reduce motion. */
function ShimmerHighlight({ highlight }: { highlight: string }) {
  const opacity = useCurrentTheme().theme === "day" ? 0.35 : 0.15;
  const isStill = useStillness();
  const [progress] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  useEffect(() => {
    if (isStill || !width) return;
    const sweep = Animated.loop(glide(progress, 1, { duration: 1000 }));
    sweep.start();
    return () => sweep.stop();
  }, [isStill, width, progress]);
  if (isStill) return null;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <LinearGradient
        colors={[`${highlight}00`, highlight, `${highlight}00`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.light, { opacity }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: "hidden" },
  light: { flex: 1 },
});
