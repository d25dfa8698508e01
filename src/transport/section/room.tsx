import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Lies over a whole page and says how high that is, for a sheet that opens up to its edge. */
export function Room({ children }: { children: (height: number) => ReactNode }) {
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && children(height)}
    </View>
  );
}

const styles = StyleSheet.create({ room: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
