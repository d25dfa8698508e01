import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { ParkingPlace } from "./places";

/** The colours for a place: green with free spaces, red without; and the colour of the text on it. */
export const signal = ({ free }: ParkingPlace) =>
  free > 0 ? { ground: "#6CF390", ink: "#000000" } : { ground: "#EB4335", ink: "#ffffff" };

/** The number of free spaces, and of all spaces. */
export function FreeCount({ place, style }: { place: ParkingPlace; style?: StyleProp<ViewStyle> }) {
  const { ground, ink } = signal(place);
  return (
    <View style={[styles.box, { backgroundColor: ground }, style]}>
      <Icon picture="transport/parking" style={styles.icon} tintColor={ink} />
      <Text kind="heading" role="none" style={{ color: ink }}>
        {`${place.free}/${place.spaces.length}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 80, minHeight: 64, alignItems: "center", justifyContent: "center", borderRadius: 8 },
  icon: { width: 30, height: 30 },
});
