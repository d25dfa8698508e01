import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "../text";

/** Tells screen readers what others see. It has to be there before there is something to say. */
export const Said = ({ children }: { children: ReactNode }) => (
  <Text aria-live="polite" style={styles.unseen}>
    {children}
  </Text>
);

/** Says how many results have come. Show it before they do. */
export function FoundSaid({ count }: { count: number | undefined }) {
  const { t } = useLang("common");
  return <Said>{count !== undefined && `${t.text("acc_found")}: ${count}`}</Said>;
}

const styles = StyleSheet.create({
  // Android reads nothing that is hidden, or has no size.
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden", color: "transparent" },
});
