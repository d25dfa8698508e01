/*
 * Imitates the page of a day in plain shapes, with a large weather icon above a low panel. Its
 * colours come from the current theme, and it needs no forecast data.
 */
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Icon } from "@/ui/icon";
import { sharedStyles } from "@/ui/styles";

/** Drawn while the forecast is loading. */
export function DaySkeleton() {
  const { skeletonBoneBgColor, skeletonBoneBg2Color, skeletonBoneColor } =
    useCurrentTheme().themeStyles.shapes;
  // The upper bone lies over the whole area and the icon, not beside them.
  return (
    <View style={sharedStyles.container}>
      <View style={[sharedStyles.container, sharedStyles.center]}>
        <Icon picture="menu/weather" style={styles.sky} tintColor={skeletonBoneBgColor} />
        <SkeletonBone containerStyle={[StyleSheet.absoluteFill, sharedStyles.skeletonOver]} />
      </View>
      <View style={[styles.panel, { backgroundColor: skeletonBoneBg2Color }]}>
        <SkeletonBone containerStyle={styles.line} boneColor={skeletonBoneColor} />
      </View>
    </View>
  );
}

/**
 * The panel is as high as today's folded one, 69, so that little moves when the forecast arrives.
 */
const styles = StyleSheet.create({
  sky: { width: 180, height: 180 },
  panel: { height: 69, justifyContent: "center", paddingHorizontal: 20 },
  line: { width: 200, height: 40 },
});
