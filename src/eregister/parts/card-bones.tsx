import { StyleSheet } from "react-native";
import { SkeletonBone } from "@/ui/answer/skeleton";

/** Placeholders for cards that are loading. */
export const CardBones = ({ count = 6 }: { count?: number }) =>
  [1, 2, 3, 4, 5, 6].slice(0, count).map((card) => <SkeletonBone key={card} containerStyle={styles.card} />);

const styles = StyleSheet.create({ card: { height: 90, marginBottom: 10 } });
