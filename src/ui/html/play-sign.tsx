import { StyleSheet, View } from "react-native";
import { Icon } from "../icon";

/** The sign to play a film, readable on any picture. */
export function PlaySign({ width, height }: { width: number; height: number }) {
  const size = height / 2;
  return (
    <View style={[styles.plate, { width, height, borderRadius: height / 2 }]}>
      <Icon picture="common/play" style={{ width: size, height: size }} tintColor="#ffffff" />
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { alignItems: "center", justifyContent: "center", backgroundColor: "rgba(0, 20, 44, 0.7)" },
});
