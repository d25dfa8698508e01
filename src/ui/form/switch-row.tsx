import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { type GroupPosition, groupedFrame } from "../list/grouped";
import { Text } from "../text";
import { SwitchFace } from "./themed-switch";
import { Toggle } from "./toggle";

interface Props {
  checked: boolean;
  text: string;
  icon?: ReactNode;
  mode?: GroupPosition;
  /** Called without a value: the caller changes `checked`. */
  onChange?: () => void;
  /** For a choice of one: the chosen row is filled, and none has a switch. */
  showSelectedByRow?: boolean;
}

/** An option to switch on or off, as a row of a framed list. */
export function SwitchRow({ checked, text, icon, mode, onChange, showSelectedByRow }: Props) {
  const { themeStyles } = useCurrentTheme();
  const { shapes } = themeStyles;
  const line = { borderColor: shapes.lighterSemitransparentBorder };
  const filled = showSelectedByRow && checked && { backgroundColor: shapes.lightSemitransparentBorder };
  return (
    <Toggle
      role={showSelectedByRow ? "radio" : "switch"}
      checked={checked}
      label={text}
      onPress={onChange}
      style={[styles.row, groupedFrame(mode, themeStyles), filled]}
    >
      <View style={[styles.icon, line]}>{icon}</View>
      <Text colour="light" style={styles.text}>
        {text}
      </Text>
      {!showSelectedByRow && (
        <View style={[styles.switch, line]}>
          <SwitchFace value={checked} />
        </View>
      )}
    </Toggle>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: "row", alignItems: "stretch" },
  icon: { width: 60, alignItems: "center", justifyContent: "center", borderRightWidth: 1 },
  text: {
    flex: 1,
    alignSelf: "center",
    paddingVertical: 8,
    paddingHorizontal: 10,
    fontSize: 16,
    lineHeight: 20,
  },
  switch: { width: 85, alignItems: "center", justifyContent: "center", borderLeftWidth: 1 },
});
