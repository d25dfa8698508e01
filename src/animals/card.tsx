import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { PictureTile } from "@/ui/picture-tile";
import { SkeletonBone } from "@/ui/skeleton";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

const HEIGHT = 240;

interface Props {
  image?: string;
  name: string;
  onPress: () => void;
  corner?: ReactNode;
  /** Stripes above the name. */
  children?: ReactNode;
}

/** An animal, or what there is to tell of the shelter, in a list. */
export const Card = ({ image, name, onPress, corner, children }: Props) => (
  <View style={styles.card}>
    <PictureTile
      image={image}
      width={LayoutStyles.get().fieldsContainer.width}
      height={HEIGHT}
      label={name}
      onPress={onPress}
      corner={corner}
    >
      <View style={styles.stripes}>{children}</View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </PictureTile>
  </View>
);

export const CardSkeleton = () => (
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
  /** From edge to edge of the picture. */
  stripes: { marginTop: -10, marginHorizontal: -12, marginBottom: 10 },
  name: {
    fontFamily: "overpasssemibold",
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
});
