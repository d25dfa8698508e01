import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** The contents of a form. While it is being sent nothing in it can be changed. */
export const Resting = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <View style={styles.contents} pointerEvents={when ? "none" : "auto"}>
    {children}
  </View>
);

const styles = StyleSheet.create({ contents: { gap: 10 } });
