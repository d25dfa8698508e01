import { pictures } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { Image, StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";

/** The line between a page and the bar above or below it. */
export function Underline({ above }: { above?: boolean }) {
  const { theme, themeStyles } = useCurrentTheme();
  const place = above ? styles.above : styles.below;
  if (theme !== "day") return <Image source={pictures["header/line"]} style={place} resizeMode="stretch" />;
  return (
    <LinearGradient
      colors={themeStyles.topMenuUnderlineGradientColors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={place}
    />
  );
}

const line = { position: "absolute", left: 0, width: "100%", height: 1 } as const;

const styles = StyleSheet.create({ below: { ...line, bottom: -1 }, above: { ...line, top: -1 } });
