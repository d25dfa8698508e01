import { type StyleProp, StyleSheet, Switch, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";

interface Props {
  value: boolean;
  /** Gets no value: the owner flips its own state and draws the switch again. */
  onValueChange: () => void;
  /** Only the look: the switch still reports. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What is switched, for screen readers. */
  label: string;
}

const CLEAR = "rgba(0,0,0,0)";

export function ThemedSwitch({ value, onValueChange, disabled, style, label }: Props) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const thumb = disabled ? buttonColors.disabledGray : value ? shapes.switchColorActive : shapes.switchColor;
  return (
    <View style={[styles.frame, { borderColor: shapes.switchColor }, style]}>
      <Switch
        style={styles.platformSwitch}
        value={value}
        onValueChange={() => onValueChange()}
        thumbColor={thumb}
        trackColor={{ false: CLEAR, true: CLEAR }}
        aria-label={label}
        {...onTheWeb(thumb)}
      />
    </View>
  );
}

/** The browser's twin of the platform switch has a colour of its own for the thumb that is on. */
const onTheWeb = (thumb: string) => ({ activeThumbColor: thumb, activeTrackColor: CLEAR }) as object;

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderRadius: 15 },
  platformSwitch: { width: 45, height: 23 },
});
