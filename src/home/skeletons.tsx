import { StyleSheet, View } from "react-native";
import type { ThemeStyles } from "@/common";

interface Props {
  themeStyles: ThemeStyles;
}

/** The dashboard while it loads. */
export function MainSkeleton({ themeStyles }: Props) {
  const block = { backgroundColor: themeStyles.shapes.skeletonBoneBgColor };
  return (
    <View style={styles.page} aria-busy>
      <View style={[styles.header, block]} />
      <View style={[styles.tile, block]} />
      <View style={[styles.tile, block]} />
      <View style={[styles.tile, block]} />
    </View>
  );
}

/** A slide of the onboarding while it loads. */
export function OnboardingSkeleton({ themeStyles }: Props) {
  const block = { backgroundColor: themeStyles.shapes.skeletonBoneBgColor };
  return (
    <View style={styles.page} aria-busy>
      <View style={[styles.slide, block]} />
      <View style={[styles.header, block]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, padding: 20 },
  header: { height: 40, borderRadius: 4 },
  tile: { height: 150, borderRadius: 4 },
  slide: { height: 320, borderRadius: 4 },
});
