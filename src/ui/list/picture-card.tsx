import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { SkeletonBone } from "../answer/skeleton";
import { PictureTile } from "../picture/picture-tile";
import { LayoutStyles } from "../styles";
import { Text } from "../text";

const HEIGHT = 240;

/** An entry of a list with a picture, and on it what stands in the card: see `PictureTile`. */
export const PictureCard = (tile: Omit<ComponentProps<typeof PictureTile>, "width" | "height">) => (
  <View style={styles.card}>
    <PictureTile {...tile} width={LayoutStyles.get().fieldsContainer.width} height={HEIGHT} />
  </View>
);

export const CardTitle = ({ lines, children }: { lines: number; children: ReactNode }) => (
  <Text weight="semibold" numberOfLines={lines} style={styles.title}>
    {children}
  </Text>
);

export const PictureCardSkeleton = () => (
  <View style={styles.card}>
    <SkeletonBone
      containerStyle={{
        width: LayoutStyles.get().fieldsContainer.width,
        height: HEIGHT * Common.scale,
        borderRadius: 14,
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { alignSelf: "center", marginVertical: 10 },
  title: {
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
});
