import { pictures } from "@assets/pictures";
import { Image, StyleSheet } from "react-native";

/** For the page that thanks for a form, as wide as that. */
export const ThanksPicture = () => (
  <Image source={pictures["scene/thanks"]} style={styles.scene} resizeMode="contain" aria-hidden />
);

const styles = StyleSheet.create({ scene: { width: "100%", height: "auto", aspectRatio: 1024 / 742 } });
