import { StyleSheet } from "react-native";
import { SkeletonBones } from "@/ui/answer/skeleton";

/** Placeholders for cards that are loading. */
export const CardBones = ({ count = 6 }: { count?: number }) => (
  <SkeletonBones count={count} style={styles.card} />
);

const styles = StyleSheet.create({ card: { height: 90, marginBottom: 10 } });
