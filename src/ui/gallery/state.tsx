import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "../text";

/** One state of a widget, with a word on what it shows. */
export function State({ name, children }: { name: string; children: ReactNode }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.state}>
      <Text style={[styles.name, { color: fontColors.gray }]}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { marginTop: 14 },
  name: { fontFamily: "overpassregular", fontSize: 12 },
});
