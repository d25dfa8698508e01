import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "../icon";
import { Text } from "../text";

const CURRENT = "#8be4f0";

interface Props {
  /** Counted from 1. */
  current: number;
  max: number;
  /** Steps that are done have a check mark, so that the current one stands out. */
  marksDone?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows at which of its steps a form is. */
export function StepProgress({ current, max, marksDone = false, style }: Props) {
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
        if (marksDone && current > step)
          return (
            <View key={step} style={[styles.circle, styles.done]} aria-hidden>
              <Icon picture="common/check" style={styles.check} tintColor="#ffffff" />
            </View>
          );
        const reached = marksDone ? CURRENT : buttonColors.solidBlue;
        const color = isReached ? shapes.black : fontColors.progressUnselected;
        return (
          <View
            key={step}
            style={[styles.circle, { backgroundColor: isReached ? reached : shapes.white }]}
            aria-hidden
          >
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
  done: { justifyContent: "center", backgroundColor: "#1f646e" },
  check: { width: 18, height: 18 },
  number: { fontSize: 18, lineHeight: 30 },
});
