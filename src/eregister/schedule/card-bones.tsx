import { StyleSheet } from "react-native";
import { SkeletonBone } from "@/ui/skeleton";

/** Stands where a day's cards are still loading. */
export const CardBones = () =>
  [1, 2, 3, 4, 5, 6].map((card) => <SkeletonBone key={card} containerStyle={styles.card} />);

const styles = StyleSheet.create({ card: { height: 90, marginBottom: 10 } });
