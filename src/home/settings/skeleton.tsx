/*
 * Draws bones in the rough order of a settings page: titles, lines with a switch, and a hint. The
 * sizes are fixed, so nothing here needs the settings that are still on their way.
 */
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";

/** The settings while they load. */
export function SettingsSkeleton() {
  const { shapes } = useCurrentTheme().themeStyles;
  const bone = (width: number, height = 25, centred = false) => (
    <SkeletonBone
      boneColor={shapes.skeletonBoneColor}
      containerStyle={[{ width, height }, centred && styles.centred]}
    />
  );
  // A label and its switch, pushed to the two edges of the page.
  const row = (width: number) => (
    <View style={styles.row}>
      {bone(width)}
      {bone(50)}
    </View>
  );
  return (
    <View style={[styles.page, { backgroundColor: shapes.skeletonBoneBgColor }]} aria-busy>
      {bone(100, 25, true)}
      {bone(150)}
      {row(140)}
      <SkeletonBone boneColor={shapes.skeletonBoneColor} containerStyle={styles.hint} />
      {row(140)}
      {bone(120)}
      {bone(200, 30, true)}
      {bone(100)}
      {row(100)}
      {row(100)}
      {row(100)}
    </View>
  );
}

/**
 * `hint` sets no width, so it stretches across the page, unlike the bones that `bone` draws.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 25, padding: 20, overflow: "hidden" },
  centred: { alignSelf: "center" },
  row: { flexDirection: "row", justifyContent: "space-between" },
  hint: { height: 50 },
});
