import { LinearGradient } from "expo-linear-gradient";
import type { StyleProp, ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { LayoutStyles } from "./styles";

/** A thin line between rows; it fades towards its ends. */
export function Separator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { separatorColor } = useCurrentTheme().themeStyles.shapes;
  const clear = `${separatorColor}00`;
  return (
    <LinearGradient
      colors={[clear, `${separatorColor}40`, `${separatorColor}40`, clear]}
      locations={[0, 0.15, 0.85, 1]}
      start={[0, 0]}
      end={[1, 0]}
      style={[LayoutStyles.get().separator, style]}
    />
  );
}
