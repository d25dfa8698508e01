import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Private } from "@/ui/private";
import { Text } from "@/ui/text";

interface Props {
  label: string;
  /** Recordings of the session hide it. */
  isPrivate?: boolean;
  /** A text, or an element that is drawn in its place. */
  children: ReactNode;
}

/** A label with its value below. */
export function Fact({ label, isPrivate, children }: Props) {
  const Frame = isPrivate ? Private : View;
  return (
    <Frame style={styles.fact}>
      <Text kind="small" colour="familyBlue">
        {label}
      </Text>
      {typeof children === "object" ? children : <Text kind="strong">{children}</Text>}
    </Frame>
  );
}

const styles = StyleSheet.create({ fact: { flex: 1, gap: 2 } });
