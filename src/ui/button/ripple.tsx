import { useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { glide } from "../motion";

const GROWTH = 225;
const SHOWN_AT_LEAST = 200;
const FADE = 300;
const STRONGEST = 0.25;

/** The white disc that spreads over a button under the finger. */
export function Ripple({ pressed }: { pressed: boolean }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [scale] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const since = useRef(0);

  useEffect(() => {
    if (pressed) {
      since.current = Date.now();
      opacity.setValue(STRONGEST);
      scale.setValue(0);
      glide(scale, 1, { duration: GROWTH, easing: Easing.bezier(0, 0, 0.2, 1) }).start();
    } else if (since.current) {
      const delay = Math.max(0, SHOWN_AT_LEAST - (Date.now() - since.current));
      glide(opacity, 0, { duration: FADE, delay }).start();
    }
  }, [pressed, opacity, scale]);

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
          { opacity, transform: [{ scale }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  disc: { position: "absolute", left: 0, backgroundColor: "#ffffff" },
});
