import { useCallback, useEffect, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { Text } from "@/ui/text";

const colors: Record<string, string> = {
  Working: "#B0B000",
  Failed: "#800000",
  "Not connected": "#800000",
  "Not allowed": "#800000",
  Done: "#008000",
};

interface Props {
  /** The start-up's steps with their status. */
  steps: Record<string, string>;
  /** Receives the function that adds a screen's name to the log. */
  onLog: (add: (name: string) => void) => void;
}

/** The developers' overlay, if one of their switches is on. */
export function DebugOverlay({ steps, onLog }: Props) {
  if (Common.hooks.visualStartupLog)
    return (
      <View style={[styles.steps, { width: Common.scaleWidth }]}>
        {Object.entries(steps).map(([step, status]) => (
          <Text key={step} style={[styles.text, { color: colors[status] }]}>
            {step}: {status}
          </Text>
        ))}
      </View>
    );
  if (!Common.hooks.visualScreensLog) return null;
  return (
    <ScrollView style={[styles.screens, { width: Common.scaleWidth / 2, left: Common.scaleWidth / 4 }]}>
      <ScreensLogPanel setAddToLog={onLog} />
    </ScrollView>
  );
}

/** The names that screens report, the newest first. */
function ScreensLogPanel({ setAddToLog }: { setAddToLog: Props["onLog"] }) {
  const [log, setLog] = useState("");
  const [collapsed, setCollapsed] = useState(false);
  const add = useCallback((name: string) => setLog((before) => (before ? `${name}\n${before}` : name)), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the host needs the function once
  useEffect(() => setAddToLog(add), []);
  if (!log) return null;
  return (
    <View style={styles.row}>
      <View style={styles.log}>{!collapsed && <Text style={styles.text}>{log}</Text>}</View>
      <Pressable role="button" onPress={() => setCollapsed(!collapsed)}>
        <Text style={styles.text}>{collapsed ? "+  " : "—  "}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { position: "absolute", bottom: 0, backgroundColor: "#ffffff" },
  screens: { position: "absolute", bottom: 0, maxHeight: 100, backgroundColor: "rgba(255, 255, 255, 0.8)" },
  row: { flexDirection: "row", width: "100%", paddingLeft: 5 },
  log: { width: "90%" },
  text: { color: "#000000", fontSize: 12, lineHeight: 15 },
});
