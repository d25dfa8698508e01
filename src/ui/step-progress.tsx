import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "./text";

interface Props {
  /** Counted from 1. */
  current: number;
  max: number;
  style?: StyleProp<ViewStyle>;
}

/** Where a form of several steps stands. */
export function StepProgress({ current, max, style }: Props) {
  const { buttonColors, fontColors, shapes } = useCurrentTheme().themeStyles;
  const steps = Array.from({ length: Math.max(0, max) }, (_, index) => index + 1);
  return (
    <View
      style={[styles.row, style]}
      accessible
      role="progressbar"
      aria-label={`${current} / ${max}`}
      aria-valuemin={0}
      aria-valuenow={current}
      aria-valuemax={max}
    >
      {steps.map((step) => {
        const isReached = current >= step;
        const circle = { backgroundColor: isReached ? buttonColors.solidBlue : shapes.white };
        const color = isReached ? shapes.black : fontColors.progressUnselected;
        return (
          <View key={step} style={[styles.circle, circle]} aria-hidden>
            <Text style={[styles.number, { color }]}>{step}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", justifyContent: "center", gap: 10 },
  circle: { width: 30, height: 30, alignItems: "center", borderRadius: 15 },
  number: { fontFamily: "overpassregular", fontSize: 18, lineHeight: 30 },
});
