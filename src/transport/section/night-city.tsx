import { pictures } from "@assets/pictures";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";

/** Fills a page until its first answer comes. */
export const NightCity = () => (
  <View style={[StyleSheet.absoluteFill, styles.sky]}>
    <Image source={pictures["city/night"]} style={styles.city} resizeMode="cover" />
    <ActivityIndicator size="large" color="#ffffff" role="progressbar" />
  </View>
);

const styles = StyleSheet.create({
  sky: { alignItems: "center", justifyContent: "center", backgroundColor: "#0c203e" },
  city: { position: "absolute", bottom: 0, width: "100%", height: 292 },
});
