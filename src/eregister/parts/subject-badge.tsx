import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { educationTools } from "@/services/education";
import { Text } from "@/ui/text";

/** A subject's short name on its colour. */
export function SubjectBadge({ subject, children }: { subject: string; children?: ReactNode }) {
  const [label, strong, pale] = educationTools.decodeEducationLectionName(subject);
  return (
    <View style={[styles.badge, children != null && styles.filled, { backgroundColor: pale }]}>
      {children}
      <Text kind="small">{label}</Text>
      <View style={[styles.bar, { backgroundColor: strong }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 60, height: 60, alignItems: "center", justifyContent: "center", gap: 4, borderRadius: 8 },
  filled: { height: 68 },
  bar: { width: 30, height: 3 },
});
