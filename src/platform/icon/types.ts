import type { ImageSourcePropType, ImageStyle, StyleProp } from "react-native";

export interface TintedPictureProps {
  source: ImageSourcePropType;
  /** Replaces the colour of every visible pixel. */
  tintColor: string;
  style?: StyleProp<ImageStyle>;
}
