import { useState } from "react";
import { Image, type ImageSourcePropType, Platform, StyleSheet, View } from "react-native";
import { groupPictures } from "./group-marker";

interface Props {
  pictures: readonly ImageSourcePropType[];
  /** By default, those of `groupMarker`. */
  groups?: readonly ImageSourcePropType[];
}

/**
 * Stands beside a map and loads all pictures that its markers may show, and those of groups. Android draws a marker without
 * its picture if that hasn't been loaded yet. The map needn't wait for it.
 */
export function MarkersPreload({ pictures, groups = groupPictures }: Props) {
  // Made once, not each time that the map beside it is drawn.
  const [strip] = useState(() => (
    <View style={styles.strip} aria-hidden>
      {[...pictures, ...groups].map((source, i) => (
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
