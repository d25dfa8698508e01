import { type PictureName, pictures } from "@assets/pictures";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useCurrentTheme } from "@/services/context";

interface Props {
  pngSource: ImageSourcePropType;
  /** The icon's box; its width and height size the picture too. */
  style?: StyleProp<ViewStyle>;
  /** Replaces the colour of every visible pixel. */
  tintColor?: string;
  resizeMode?: "contain" | "cover" | "stretch" | "center";
}

interface IconProps extends Omit<Props, "pngSource"> {
  /** The name of one of the app's own pictures, or any other picture. */
  picture: PictureName | ImageSourcePropType;
}

/** An icon in the theme's colour, or in `tintColor`. */
export function Icon({ picture, ...look }: IconProps) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  return (
    <CachedSvgImage
      pngSource={typeof picture === "string" ? pictures[picture] : picture}
      tintColor={icons}
      {...look}
    />
  );
}

/** An icon in its own colours. Screen readers skip it: the control or the text beside it says what it means. */
export function CachedSvgImage({ pngSource, style, tintColor, resizeMode = "contain" }: Props) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style} aria-hidden>
      <Image
        source={pngSource}
        style={{ width, height } as ImageStyle}
        tintColor={tintColor}
        resizeMode={resizeMode}
        accessible={false}
      />
    </View>
  );
}
