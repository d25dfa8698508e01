import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { Text } from "@/ui/text";

interface Props {
  label: string;
  /** No recording of the session shows it. */
  isPrivate?: boolean;
  /** A text, or something drawn that is one. */
  children: ReactNode;
}

/** One thing that is known, under its name. */
export function Fact({ label, isPrivate, children }: Props) {
  return (
    <View style={styles.fact} ref={isPrivate ? Common.occludeView : undefined}>
      <Text kind="small" colour="familyBlue">
        {label}
      </Text>
      {typeof children === "object" ? children : <Text kind="strong">{children}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ fact: { flex: 1, gap: 2 } });
