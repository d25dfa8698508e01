import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useGlide } from "../motion";
import { Text } from "../text";
import { LINE, outline } from "./outline";

interface Props {
  width: number;
  height: number;
  colour: string;
  dashed: boolean;
  label: string;
  labelColour: string;
  /** The label stands in the outline; otherwise where the text will be. */
  raised: boolean;
  /** Where the text begins and ends. */
  left: number;
  right: number;
}

const LABEL_HEIGHT = 20;
const RAISED_SCALE = 0.78;
const SMALLEST_SCALE = 0.75;
const RAISED_LEFT = 24;
const AIR = 5;

/**
 * The outline and the label. They are drawn, since no platform can dash a border with round corners or interrupt it. A
 * label that is a little too long for its field gets smaller before it is cut.
 */
export function Frame({ width, height, colour, dashed, label, labelColour, raised, left, right }: Props) {
  const [length, setLength] = useState(0);
  const raisedScale = Math.min(RAISED_SCALE, (width - 2 * RAISED_LEFT) / (length || 1));
  const restingScale = Math.min(1, (width - left - right) / (length || 1));
  const restingTop = Math.min(height, 60) / 2;
  const progress = useGlide(raised ? 1 : 0, 150);
  const between = (resting: number, up: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, up] });
  const place = {
    transform: [
      { translateX: between(left, RAISED_LEFT) },
      { translateY: between(restingTop - LABEL_HEIGHT / 2, -LABEL_HEIGHT / 2) },
      { scale: between(restingScale, raisedScale) },
    ],
  };
  const gap =
    raised && length ? { from: RAISED_LEFT - AIR, to: RAISED_LEFT + length * raisedScale + AIR } : undefined;
  return (
    <View style={styles.frame} aria-hidden>
      <Svg width={width} height={height}>
        <Path
          d={outline(width, height, gap)}
          stroke={colour}
          strokeWidth={LINE}
          strokeDasharray={dashed ? [5, 4] : undefined}
          fill="none"
        />
      </Svg>
      <View style={[styles.longest, { width: (width - left - right) / SMALLEST_SCALE }]}>
        <Animated.View
          style={[styles.label, place]}
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        >
          <Text style={[styles.text, { color: labelColour }]} numberOfLines={1}>
            {label}
          </Text>
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
  longest: { position: "absolute", top: 0, left: 0, alignItems: "flex-start" },
  label: { maxWidth: "100%", transformOrigin: "left center" },
  text: { fontSize: 16, lineHeight: LABEL_HEIGHT },
});
