import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { outOfReach } from "@/ui/out-of-reach";
import { Beginning } from "@/ui/screen/beginning";

/** One of the pages that lie over each other. A covered one keeps its place, and all that stands in it. */
export const Layer = ({ isCovered, children }: { isCovered: boolean; children: ReactNode }) => (
  <View style={isCovered ? styles.covered : styles.full} {...outOfReach(isCovered)}>
    <Beginning of={isCovered} />
    {children}
  </View>
);

const styles = StyleSheet.create({ full: { flex: 1 }, covered: { display: "none" } });
