import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";

const GROWTH = 225;
const SHOWN_AT_LEAST = 200;
const STRONGEST = 0.25;

/** The white disc that spreads over a button under the finger. */
export function Ripple({ pressed }: { pressed: boolean }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const scale = useSharedValue(0);
  const opacity = useSharedValue(0);
  const since = useRef(0);

  useEffect(() => {
    if (pressed) {
      since.current = Date.now();
      opacity.value = withTiming(STRONGEST, { duration: 1 });
      scale.value = withSequence(
        withTiming(0.01, { duration: 0 }),
        withTiming(1, { duration: GROWTH, easing: Easing.bezier(0, 0, 0.2, 1) }),
      );
    } else if (since.current) {
      const rest = Math.max(0, SHOWN_AT_LEAST - (Date.now() - since.current));
      opacity.value = withDelay(rest, withTiming(0));
    }
  }, [pressed, opacity, scale]);

  const style = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ scale: scale.value }] }));
  const { width, height } = size;
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <Animated.View
        style={[
          styles.disc,
          { width, height: width, borderRadius: width / 2, top: (height - width) / 2 },
          style,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  disc: { position: "absolute", left: 0, backgroundColor: "#ffffff" },
});
