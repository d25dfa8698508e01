import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { type GroupPosition, groupedFrame } from "../list/grouped";
import { Text } from "../text";
import { RadioDot } from "./radio-dot";
import { Toggle } from "./toggle";

interface Props {
  /** The chosen value. */
  value: unknown;
  /** The value of this row. The number 1 and the text "1" are the same. */
  selectedValue: unknown;
  text: string;
  /** "none" is a plain line with the circle in front. */
  mode?: GroupPosition;
  /** Without it the row can't be pressed. */
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One option of a choice. */
export function RadioRow({ value, selectedValue, text, mode, onChange, style }: Props) {
  const { themeStyles } = useCurrentTheme();
  const checked = String(value) === String(selectedValue);
  const isPlain = mode === "none";
  return (
    <Toggle
      role="radio"
      checked={checked}
      label={text}
      onPress={onChange}
      style={[styles.row, isPlain ? styles.plain : styles.framed, groupedFrame(mode, themeStyles), style]}
    >
      {isPlain && <RadioDot checked={checked} />}
      <Text colour="light" style={styles.text}>
        {text}
      </Text>
      {!isPlain && <RadioDot checked={checked} />}
    </Toggle>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: "row", alignItems: "center", gap: 20 },
  plain: { paddingLeft: 5 },
  framed: { justifyContent: "space-between", paddingHorizontal: 20 },
  text: { flexShrink: 1, paddingVertical: 6, fontSize: 16, lineHeight: 20 },
});
