import { pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type PictureAddress, usePictureSource } from "@/services/display";
import { Pressable } from "../button/pressable";
import { onBlurredGround, PlaceholderImage } from "./remote-image";

interface Props {
  /** The picture's address at the city; without one the neutral picture shows. */
  image?: PictureAddress;
  width: number;
  /** It is multiplied by `Common.scale`. */
  height: number;
  /** The name for screen readers, if the words on the picture don't say all. */
  label?: string;
  onPress: () => void;
  /** Drawn in the upper left corner. */
  corner?: ReactNode;
  /** Drawn over the lower part of the picture. Use light colours, by day too. */
  children: ReactNode;
}

/** A picture with words on it, which can be pressed. */
export function PictureTile({ image, width, height, label, onPress, corner, children }: Props) {
  const size = { width, height: height * Common.scale };
  const sourceOf = usePictureSource();
  const neutral = pictures["placeholder/event"];
  const source = !image ? neutral : typeof image === "string" ? onBlurredGround(sourceOf(image)) : image;
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.tile, size]}>
      <PlaceholderImage source={source} style={size} />
      <View style={styles.band}>{children}</View>
      {corner}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 14, overflow: "hidden" },
  band: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 56,
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: "rgba(12, 32, 62, 0.88)",
  },
});
