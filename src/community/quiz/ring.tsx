import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { useCurrentTheme } from "@/services/context";
import { Text } from "@/ui/text";

const WIDTH = 12.5;
const RADIUS = 50 - WIDTH / 2;
const LENGTH = 2 * Math.PI * RADIUS;

/** A ring that fills with the score, beginning at the bottom. */
export function Ring({ percent, size }: { percent: number; size: number }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const circle = { cx: 50, cy: 50, r: RADIUS, fill: "none", strokeWidth: WIDTH };
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg viewBox="0 0 100 100" style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={shapes.lightSemitransparentBorder} />
        <Circle
          {...circle}
          stroke={fontColors.green}
          strokeDasharray={`${(LENGTH * percent) / 100} ${LENGTH}`}
          transform="rotate(90 50 50)"
        />
      </Svg>
      <Text weight="bold" colour="light" style={styles.percent}>{`${percent}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: "center", justifyContent: "center" },
  percent: { fontSize: 22 },
});
