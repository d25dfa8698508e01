import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";

/** The circle of an option of which only one can be chosen. */
export function RadioDot({ checked, grayed }: { checked: boolean; grayed?: boolean }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const fill = grayed ? shapes.radioGrayedColor : checked ? shapes.radioInnerColor : undefined;
  return <View style={[styles.circle, { borderColor: shapes.radioOuterColor, backgroundColor: fill }]} />;
}

const styles = StyleSheet.create({ circle: { width: 20, height: 20, borderWidth: 1, borderRadius: 10 } });
