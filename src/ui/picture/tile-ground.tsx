import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

interface Props {
  /** Stretched over the whole tile. */
  picture: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The inside of a tile with round corners. It clips its contents, so a shadow has to be on the box around it. */
export function TileGround({ picture, style, children }: Props) {
  return (
    <View style={[styles.tile, style]}>
      <Image source={picture} resizeMode="stretch" style={styles.picture} aria-hidden />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: "hidden", borderRadius: 14 },
  picture: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%" },
});
