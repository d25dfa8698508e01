import { StyleSheet, View } from "react-native";
import type { TintedPictureProps } from "./types";

/** The web's `Image` would draw a tinted picture with seven elements, and measure each one. */
export function TintedPicture({ source, tintColor, style }: TintedPictureProps) {
  const shape = {
    backgroundColor: tintColor,
    maskImage: `url(${JSON.stringify((source as { uri?: string }).uri)})`,
  };
  return <View style={[styles.picture as object, style, shape]} aria-hidden />;
}

const styles = StyleSheet.create({
  picture: { maskSize: "contain", maskPosition: "center", maskRepeat: "no-repeat" } as object,
});
