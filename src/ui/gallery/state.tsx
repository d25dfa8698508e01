import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "../text";

/** One state of a widget, with a word on what it shows. */
export function State({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.state}>
      <Text colour="gray" style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { marginTop: 14 },
  name: { fontSize: 12 },
});
