import { StyleSheet, View } from "react-native";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { EDGE } from "@/ui/styles";

export const TicketSkeleton = () => (
  <View style={styles.page} aria-busy>
    <SkeletonBone containerStyle={styles.choice} />
    <View style={styles.row}>
      <SkeletonBone containerStyle={styles.logo} />
      <View style={styles.boxes}>
        <SkeletonBone containerStyle={styles.box} />
        <SkeletonBone containerStyle={styles.box} />
      </View>
    </View>
    <SkeletonBone containerStyle={styles.box} />
    <SkeletonBone containerStyle={styles.box} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: EDGE, paddingTop: 20 },
  choice: { height: 42, borderRadius: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 20 },
  logo: { width: 130, height: 130, borderRadius: 65 },
  boxes: { flex: 1, gap: 8 },
  box: { height: 64 },
});
