import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { byQuarter, Sheet } from "@/ui/sheet";

interface Props {
  label: string;
  /** How much of it shows at first. */
  lowest?: number;
  /** What stays free above it when it is open. */
  above?: number;
  children: ReactNode;
}

/** Lies over a tab of the card's section, and is pulled up. */
export function PullUp({ label, lowest = 69, above = 93, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <Sheet label={label} lowest={lowest} open={height - above} settle={byQuarter}>
          {children}
        </Sheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
