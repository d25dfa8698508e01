import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { useGlide } from "../motion";
import { Toggle } from "./toggle";

interface FaceProps {
  value: boolean;
  /** Only looks disabled: it can still be pressed. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Props extends FaceProps {
  /** Called without a value: the caller changes `value`. */
  onValueChange: () => void;
  /** What is switched, for screen readers. */
  label: string;
}

/** A switch that stands alone. In a row with its text, use `SwitchRow`. */
export function ThemedSwitch({ onValueChange, label, ...face }: Props) {
  return (
    <Toggle role="switch" checked={face.value} label={label} hitSlop={9} onPress={onValueChange}>
      <SwitchFace {...face} />
    </Toggle>
  );
}

/** Only the look of a switch, for a row that can be pressed as a whole. */
export function SwitchFace({ value, disabled, style }: FaceProps) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const translateX = useGlide(value ? TRAVEL : 0, 150);
  const colour = disabled ? buttonColors.disabledGray : value ? shapes.switchColorActive : shapes.switchColor;
  return (
    <View style={[styles.frame, { borderColor: shapes.switchColor }, style]}>
      <Animated.View
        style={[
          styles.thumb,
          { backgroundColor: value ? colour : "transparent", borderColor: colour },
          { transform: [{ translateX }] },
        ]}
      />
    </View>
  );
}

const THUMB = 19;
const WIDTH = 49;
const BORDER = 2;
const AIR = 2;
const TRAVEL = WIDTH - THUMB - 2 * (BORDER + AIR);

const styles = StyleSheet.create({
  frame: { width: WIDTH, height: 27, padding: AIR, borderWidth: BORDER, borderRadius: 15 },
  thumb: { width: THUMB, height: THUMB, borderWidth: 2, borderRadius: THUMB / 2 },
});
