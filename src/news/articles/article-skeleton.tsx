import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { SkeletonBone } from "@/ui/answer/skeleton";

const lines = [140, 100, 200, 0, 70, 80, 75, 90, 80, 160];

/** Drawn in place of a post that is on its way. */
export const ArticleSkeleton = () => (
  <View>
    <SkeletonBone
      containerStyle={{ width: Common.scaleWidth, height: 240 * Common.scale, borderRadius: 0 }}
    />
    <View style={styles.lines}>
      {lines.map((shorter, place) => (
        <SkeletonBone
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
          key={place}
          containerStyle={{ width: Common.scaleWidth - 40 - shorter, height: place < 4 ? 20 : 15 }}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({ lines: { gap: 12, padding: 20 } });
