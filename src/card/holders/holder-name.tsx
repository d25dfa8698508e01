import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { Text } from "@/ui/text";

/** The name below the code of a card or a ticket. A long one takes several lines. */
export const HolderName = (props: ComponentProps<typeof Text>) => (
  <Text kind="heading" ref={Common.occludeView} style={styles.name} {...props} />
);

const styles = StyleSheet.create({ name: { paddingHorizontal: 30, textAlign: "center" } });
