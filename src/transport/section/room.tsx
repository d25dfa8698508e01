import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Fills a page and passes its height on, for a sheet that opens up to the upper edge. */
export function Room({ children }: { children: (height: number) => ReactNode }) {
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && children(height)}
    </View>
  );
}

const styles = StyleSheet.create({ room: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
