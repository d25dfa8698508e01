import { useState } from "react";
import { Image, type ImageSourcePropType, Platform, StyleSheet, View } from "react-native";
import { groupPictures } from "./group-marker";

/**
 * Stands beside a map: the phone's draws a marker without its picture when that hasn't been loaded yet. Those of groups
 * are loaded too. The map needn't wait.
 */
export function MarkersPreload({ pictures }: { pictures: readonly ImageSourcePropType[] }) {
  // Drawn once, and not each time that the map beside them is.
  const [strip] = useState(() => (
    <View style={styles.strip} aria-hidden>
      {[...pictures, ...groupPictures].map((source, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change
        <Image key={i} source={source} style={styles.tiny} />
      ))}
    </View>
  ));
  return Platform.OS === "android" && strip;
}

const styles = StyleSheet.create({
  strip: {
    position: "absolute",
    top: 100,
    left: 0,
    flexDirection: "row",
    flexWrap: "wrap",
    pointerEvents: "none",
  },
  tiny: { width: 10, height: 10, opacity: 0.01 },
});
