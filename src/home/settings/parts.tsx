import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { ThemedSwitch } from "@/ui/form/themed-switch";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={[styles.title, { color: fontColors.blueLight }]}>
        {title}
      </Text>
      <Separator />
      {children}
    </View>
  );
}

interface SwitchLineProps {
  label: string;
  /** Drawn small after the label. */
  detail?: string;
  /** The name for screen readers, if the label alone could mean several switches. */
  fullLabel?: string;
  value: boolean;
  onChange: () => void;
}

export function SwitchLine({ label, detail, fullLabel, value, onChange }: SwitchLineProps) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.line}>
      <Pressable style={styles.label} onPress={onChange} aria-hidden tabIndex={-1}>
        <Text style={[styles.text, { color: fontColors.light }]}>
          {label}
          {detail && <Text style={[styles.detail, { color: fontColors.gray }]}> {detail}</Text>}
        </Text>
      </Pressable>
      <ThemedSwitch value={value} onValueChange={onChange} label={fullLabel ?? label} />
    </View>
  );
}

export function Label({ children }: { children: ReactNode }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return <Text style={[styles.text, styles.above, { color: fontColors.light }]}>{children}</Text>;
}

const styles = StyleSheet.create({
  section: { marginTop: 30 },
  title: { marginBottom: 8, fontFamily: "overpassbold", fontSize: 18 },
  line: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 15 },
  label: { flex: 1, minHeight: 48, justifyContent: "center" },
  text: { fontFamily: "overpassregular", fontSize: 16, lineHeight: 21 },
  detail: { fontSize: 13 },
  above: { marginTop: 16 },
});
