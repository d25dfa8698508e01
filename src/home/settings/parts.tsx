/*
 * Provides the pieces that the sections of the settings are built from: a titled block, a line
 * with a switch, and a label above a control. They hold no state and take texts that are already
 * translated. A section's title is a heading of level 2, so headings inside one should go on from
 * level 3.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ThemedSwitch } from "@/ui/form/themed-switch";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text weight="bold" role="heading" aria-level={2} colour="blueLight" style={styles.title}>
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

/**
 * Pressing the text does the same as the switch, which gives a larger target. The text is hidden
 * from screen readers and left out of the tab order, because the switch already carries the name
 * and the line would otherwise be met twice.
 */
export function SwitchLine({ label, detail, fullLabel, value, onChange }: SwitchLineProps) {
  return (
    <View style={styles.line}>
      <Pressable style={styles.label} onPress={onChange} aria-hidden tabIndex={-1}>
        <Text kind="body">
          {label}
          {detail && (
            <Text colour="gray" style={styles.detail}>
              {" "}
              {detail}
            </Text>
          )}
        </Text>
      </Pressable>
      <ThemedSwitch value={value} onValueChange={onChange} label={fullLabel ?? label} />
    </View>
  );
}

export function Label({ children }: { children: ReactNode }) {
  return (
    <Text kind="body" style={styles.above}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 30 },
  title: { marginBottom: 8, fontSize: 18 },
  line: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 15 },
  label: { flex: 1, minHeight: 48, justifyContent: "center" },
  detail: { fontSize: 13 },
  above: { marginTop: 16 },
});
